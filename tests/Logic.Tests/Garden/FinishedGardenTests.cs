/*
 * Tests that the game stops selling what no longer helps the player: gold when the rest of the
 * garden is already affordable, and gardeners or perks when the till can't take more. Each test
 * brings a played garden to the edge of such a state, checks that the offer is still there, and
 * then crosses the edge. Where a test changes floors directly, GardenIncome must be invalidated
 * before the next check, or the decision would rest on old figures.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;

namespace Merrowdale.Tests;

public sealed class FinishedGardenTests : IDisposable
{
    private readonly GameModes modes = PlayedGame.Begin();

    private GardenGame Game => modes.gardenGame;

    /// <summary>
    /// Offers puts views into the scene, so they are removed after each test.
    /// </summary>
    public void Dispose() => Scenes.Clear();

    /// <summary>Checks all places that sell gold: the shop, the chest of the time away, the investor and the quest.</summary>
    [Fact]
    public void Gold_costs_nothing_scarce_once_the_player_can_pay_for_the_rest_of_the_garden()
    {
        CropFloorDef[] floors = Game.Template.cropFloorDefs;
        Game.UnlockFloorOnly(floors[0].defId);
        GardenersAtWork.Hire(modes.gardenGameAI.context, floors[0].defId, "MapleStaffUnitTemplate");
        Assert.Equal([true, true, true, true, true], Offers(GardenIncome.Of(Game).Rate * Rules.AfkGemWorthSec));

        // With each floor at its highest level, perks are all that is left to pay for, so
        // PriceOfRest is the full remaining cost.
        foreach (CropFloorDef floor in floors)
            GardenGameExt.RaiseLvl(Game, floor.defId, FloorPrices.HighestLvl(Game), []);
        IdleNum perks = PerkOptions.PriceOfRest(Game);
        SetGold(perks * 0.9);
        // The player holds 90% of the remaining cost and the chest contains another 100%. The
        // chest's free gold is enough to finish the garden, so paying to enlarge it is pointless,
        // while the other offers still help.
        Assert.Equal([true, true, true, true, false], Offers(perks));
        SetGold(perks * 1.1);
        Assert.Equal([false, false, false, false, false], Offers(perks));
    }

    [Fact]
    public void A_crate_that_costs_something_disappears_once_its_gardener_would_bring_nothing()
    {
        GardenLogicContext context = modes.gardenGameAI.context;
        string floorId = Game.Template.cropFloorDefs[0].defId;
        Game.UnlockFloorOnly(floorId);
        GardenersAtWork.Hire(context, floorId, "MapleStaffUnitTemplate");
        // Only a garden's first crate is free.
        Game.persistVarsManager.SetVar("CrateExtra-" + floorId, 1);
        // Sets up a crate on this floor through the saved variables, which Restore then reads. The
        // first update must leave it in place, so that its later disappearance is due to the
        // crowded till.
        Game.persistVarsManager.SetVar("CrateFloor", floorId);
        Crates.Restore(context);
        Crates.OnUpdate(context, 0.25f);
        Assert.Equal(floorId, Crates.FloorId(Game));

        // So many gardeners already wait at the till that one more only makes the line longer.
        for (int i = 0; i < 100; i++)
            GardenersAtWork.AddOne(context, Game.floorManager.GetFloor(floorId)!);
        GardenIncome.Of(Game).Invalidate();
        Crates.OnUpdate(context, 0.25f);
        Assert.Equal("", Crates.FloorId(Game));
    }

    [Fact]
    public void Once_the_till_can_not_grow_any_more_perks_that_only_lengthen_its_line_are_not_sold()
    {
        string floorId = Game.Template.cropFloorDefs[0].defId, loungeId = Game.Template.loungeFloorDef.defId;
        Game.UnlockFloorOnly(floorId);
        GardenersAtWork.Hire(modes.gardenGameAI.context, floorId, "MapleStaffUnitTemplate");
        for (int i = 0; i < 100; i++)
            GardenersAtWork.AddOne(modes.gardenGameAI.context, Game.floorManager.GetFloor(floorId)!);
        // Taken while the till can still be enlarged: another gardener is on sale despite the long
        // line, because a bigger till could make use of the deliveries.
        Assert.Contains(SpecType.Perk_Gardener, Sold());

        // Buys till sizes until Next returns null, meaning that none are left. After that, more
        // deliveries bring nothing, but a higher value for each crop still does.
        while (FloorPerks.Next(Game, loungeId, SpecType.Perk_MaxCoins) != null)
            FloorPerks.Buy(Game.floorManager.GetOrAddFloor(loungeId), SpecType.Perk_MaxCoins);
        Assert.Equal([SpecType.Perk_Crop_Value], Sold());

        IEnumerable<SpecType> Sold()
        {
            // The purchases above bypass the income figures, so these are refreshed before the
            // perk list is read.
            GardenIncome.Of(Game).Invalidate();
            return Game.GetManualPerkList().Select(static perk => perk.perkType);
        }
    }

    /// <summary>Whether gold is sold in the shop, by the investor (for tea and gems), by the quest, and with the chest.</summary>
    private bool[] Offers(IdleNum inChest)
    {
        AfkRewardsClaimView chest = Make<AfkRewardsClaimView>("away/afk");
        chest.Initialize(Game, null!, 3600, inChest);
        InvestorRewardClaimView investor = Make<InvestorRewardClaimView>("visitors/investor");
        investor.Initialize(Game, null!, LootChest.ChestGold(IdleNum.one));
        QuestRewardsView quest = Make<QuestRewardsView>("quests/quest");
        quest.Initialize(Game, null!, new QuestCollectGold(IdleNum.zero,
            new LootChoice([LootChest.ChestGold(IdleNum.one)], [TeaBreak.Price("QuestTriple")])));
        Assert.All([chest.claimButton!, investor.claimButton!, quest.costFree!], static free => Assert.True(free.GameObject.IsActive));
        // The chest shows its ad and gem buttons together, so a single entry in the result stands
        // for both.
        Assert.Equal(chest.adClaimButton!.GameObject.IsActive, chest.gemClaimButton!.GameObject.IsActive);
        modes.gardenGameAI.GetAISubController<TolStoreGardenAISubController>()!.ForceGenerateStore();
        // The order is shop, investor for an ad, investor for gems, quest, chest. The expected
        // arrays in the test depend on it.
        return
        [
            Game.storeManager.tolStoreData!.GetOfferById("GoldLarge") != null, investor.adClaimButton!.GameObject.IsActive,
            investor.gemClaimButton!.GameObject.IsActive, quest.costAds!.GameObject.IsActive, chest.adClaimButton.GameObject.IsActive
        ];
    }

    /// <summary>
    /// Adds the difference to what the garden holds: with 30 in hand and 100 wanted, 70 are added.
    /// The difference may be negative, which lowers the amount.
    /// </summary>
    private void SetGold(IdleNum amount) =>
        Game.ModifyResourceCount(SpecType.Gold, amount - Game.GetResourceCount(SpecType.Gold), AnalyticsSource.StartGrant);

    private static T Make<T>(string template) where T : Component => GameObject.Instantiate(Templates.Load<T>(template)!);
}
