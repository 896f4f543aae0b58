/*
 * Adds floor queries, prices and level changes to the garden's model. Unlocking and levelling both
 * end in RaiseLvl, which stores the level, invalidates the income and only then raises the event,
 * so listeners find the new state. An open floor has level 0 or higher; a closed one is missing or
 * below 0.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

public static partial class GardenGameExt
{
    /// <summary>
    /// Unknown ids give max_value, because zero would make the floor free.
    /// </summary>
    public static IdleNum GetFloorUnlockCost(string gardenTemplateId, string floorId, int gardenLvl) =>
        GardenTemplate.GetGardenTemplateById(gardenTemplateId)?.GetFloorDefById(floorId)?.GetUnlockCost(Difficulty.Of(gardenLvl))
            ?? IdleNum.max_value;

    public static bool IsFloorUnlocked(this GardenGame game, string floorId) => game.floorManager.GetFloor(floorId) is { lvl: >= 0 };

    public static void UnlockFloorOnly(this GardenGame game, string floorId) => FloorLvlUpOnly(game, floorId, 0);

    /// <summary>
    /// Takes no payment and reports an empty list of rewards.
    /// </summary>
    public static void FloorLvlUpOnly(this GardenGame game, string floorId, int tgtNewLvl) => RaiseLvl(game, floorId, tgtNewLvl, []);

    /// <summary>
    /// tgtLvl is a zero-based index and equals the number of perks already bought: with 2 bought,
    /// defs[2] is the third perk. Past the last perk, or for an unknown floor, the price is
    /// max_value.
    /// </summary>
    public static IdleNum GetPerkUpgradeCostWithDifficulty(this GardenGame game, string floorId, SpecType specType, int tgtLvl) =>
        game.Template.GetFloorDefById(floorId)?.GetPerkDefBySpecType(specType) is { } defs && ArrayUtil.IsValidIndex(tgtLvl, defs.Length)
            ? FloorPrices.Perk(game, defs[tgtLvl])
            : IdleNum.max_value;

    public static void SetFloorStaffChoices(this GardenGame game, string floorId, LootChoice[]? staffChoices)
    {
        game.floorManager.GetOrAddFloor(floorId).staffChoice = staffChoices;
        // The choices may be null here, since the ! has no effect at run time, so listeners must
        // expect that.
        game.ModelEventFloorStaffChoicesChanged.Invoke(
            EventDataPool.instance.GetModelEventFloorStaffChoicesChangedData(floorId, staffChoices!));
    }

    /// <summary>The next perk of each kind on open floors, cheapest first.</summary>
    public static List<AutoUpgradeOption> GetManualPerkList(this GardenGame game)
    {
        var options = new List<AutoUpgradeOption>();
        PerkOptions.Add(game, options);
        options.Sort(static (a, b) => a.cost.CompareTo(b.cost));
        return options;
    }

    /// <summary>Sets a floor's level and raises the event for it, with the rewards that were granted.</summary>
    internal static void RaiseLvl(GardenGame game, string floorId, int newLvl, LootChest[] rewards)
    {
        Floor floor = game.floorManager.GetOrAddFloor(floorId);
        // Read before it is overwritten, because the event reports both levels.
        int old = floor.lvl;
        floor.lvl = newLvl;
        GardenIncome.Of(game).Invalidate();
        game.ModelEventFloorLvlUp.Invoke(EventDataPool.instance.GetModelEventFloorLvlUpData(floorId, old, newLvl, rewards));
    }
}
