/*
 * Walks through all loaded game data by reflection and tries out each LootChest that it finds.
 * Look descends into lists and objects, Judge decides by the name of the field whether a chest is
 * a reward or a price, and Pay pays the prices. All of them work on one game, whose belongings
 * grow during the walk. Failures are collected in faults and reported together at the end.
 */
using System.Collections;
using System.Reflection;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>Every reward in the catalogue can be granted and every price can be paid, by the code that all features share.</summary>
public class LootKindTests
{
    /// <summary>
    /// Fields of the catalogue whose LootChest is neither a reward nor a price, but describes a lasting effect or a condition.
    /// </summary>
    private static readonly string[] effects =
    [
        "staffBonuses", "perk", "perksByLvl", "bonus", "bonusByLvl", "primaryEfx", "secondaryEfx", "unlockReq", "hDecorReq", "req"
    ];

    /// <summary>
    /// Names of the fields that hold prices. A new price field must be added here, or its chest is
    /// granted as a reward instead of being paid.
    /// </summary>
    private static readonly string[] prices = ["cost", "costs", "unlockCost", "tierUnlockCost", "costOptions"];

    private readonly GameModes modes = PlayedGame.Begin();
    private readonly SortedSet<string> faults = [];
    private readonly HashSet<SpecType> kinds = [];

    [Fact]
    public void Every_kind_of_resource_in_the_data_can_be_granted_or_paid()
    {
        // A model with a property All is searched through its records, and any other model through
        // its own fields.
        foreach (IStaticDataModel model in LoadedData.All)
            Look(model.GetType().GetProperty("All")?.GetValue(model) ?? model, model, "");
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        // Without this, a walk that finds no chests would pass, because faults would be empty too.
        Assert.InRange(kinds.Count, 15, int.MaxValue);
    }

    /// <summary>
    /// Items of a list keep the list's owner and field name, so a chest inside "costs" is still
    /// judged as a price. An object becomes the owner of its own fields. Visited objects aren't
    /// remembered, so the data must not lead back to itself through public fields.
    /// </summary>
    private void Look(object? value, object owner, string name)
    {
        if (value is LootChest chest)
            Judge(chest, owner, name);
        else if (value is IEnumerable list and not string)
            foreach (object? item in list)
                Look(item, owner, name);
        else if (value?.GetType() is { IsPrimitive: false, IsEnum: false } type
            && type.Namespace?.StartsWith(nameof(Tolvane), StringComparison.Ordinal) == true)
            foreach (FieldInfo field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
                Look(field.GetValue(value), value, field.Name);
    }

    /// <summary>
    /// Exceptions, including those of failed assertions, become entries in faults, so that one bad
    /// chest doesn't hide the others. A chest in a lootbox is drawn through LootboxRolls, and only
    /// the drawn result, if there is one, is checked.
    /// </summary>
    private void Judge(LootChest chest, object owner, string name)
    {
        // Yard decor is built by the panel in which the player chooses it, not granted as loot.
        if (effects.Contains(name) || chest.specType is SpecType.None or SpecType.Unlock_Decor)
            return;
        kinds.Add(chest.specType);
        try
        {
            if (prices.Contains(name))
                Pay(chest);
            else if (owner is LootboxTemplate box && LootboxRolls.Grant(modes.gardenGame, box, chest) is { } drawn)
                Assert.True(LootRouter.CanKeep(drawn.specType));
            else if (owner is not LootboxTemplate)
                modes.gardenGame.GrantLoot(chest, AnalyticsSource.Quest_Claim);
        }
        catch (Exception e)
        {
            faults.Add($"{owner.GetType().Name}.{name}: {chest.specType}: {e.Message}");
        }
    }

    private void Pay(LootChest price)
    {
        GardenGame game = modes.gardenGame;
        // Such a price is paid with a tea break of the offer named in dropType, not from a purse.
        // It is enough that the offer has one left.
        if (price.specType == SpecType.WatchAd)
        {
            Assert.True(TeaBreak.ChargesLeft(game, price.dropType!) > 0);
            return;
        }
        // Gives the player exactly the price, so that the payment can't fail for lack of
        // resources.
        game.GrantLoot(price, AnalyticsSource.Quest_Claim);
        IdleNum before = game.GetResourceCount(price.specType);
        // This text stays if the callback isn't called before Pay returns, so a missing answer
        // fails just as a refusal does.
        string? error = "nobody answered";
        Payment.Pay(modes.gardenGameAI.context, price, AnalyticsSource.Quest_Claim, "", answer => error = answer);
        Assert.Null(error);
        Assert.True(game.GetResourceCount(price.specType) < before);
    }
}
