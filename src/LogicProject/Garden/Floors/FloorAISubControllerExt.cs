/*
 * Carries out what the player buys for floors: opening them, levels, gardeners and perks.
 * FirstUpdate repairs the loaded floors before the first upgrade option is chosen; OnUpdateFourFPS
 * then keeps income and option up to date. A purchase checks the request, takes the price, changes
 * the floor and then forces a new option, because the cached one may be the one just bought. Where
 * a payment is made through a callback, the change waits for its result. PurchaseAutoUpgrade hands
 * the cached option to the same methods that serve manual purchases.
 */
using Tolvane.Merrowdale.Floors;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Opens and upgrades floors. Each method that takes gold validates the request itself and doesn't rely on the view's checks.
/// </summary>
public static class FloorAISubControllerExt
{
    /// <summary>Upper limit for the gardeners on a floor. Perks add far fewer; the limit guards against wrong counts in a save.</summary>
    private const int MostGardeners = 100;

    /// <summary>
    /// Starts at 0, so the first update of each game refreshes without waiting.
    /// </summary>
    private static readonly PerGame<double> secTillRefresh = new(0);

    public static void FirstUpdate(FloorAISubController feature, GardenLogicContext context)
    {
        foreach (Floor floor in context.Game.floorManager.floors.Values)
        {
            // The save may hold floors that this garden no longer has: skip them.
            int index = context.Game.Template.GetFloorIndex(floor.floorId);
            if (index < 0)
                continue;
            floor.PostInit();
            // Crop floors start at index 1; the floor at index 0 has no offers of gardeners.
            if (index > 0)
                GardenerOffers.ReplaceMissing(context.Game, floor);
            // Correct the number of gardeners: versions before 1.1.9 saved one too few if a perk was bought before the first was chosen,
            // and another version of the logic module may have saved 0 or a huge number.
            int least = string.IsNullOrEmpty(floor.staffId) ? 0 : GardenersAtWork.Least(context.Game, floor);
            // With a least number of 2, a saved 0 becomes 2, a saved 3 stays, and a saved 5000
            // becomes 100.
            floor.staffCount = Math.Min(Math.Max(floor.staffCount, least), MostGardeners);
            for (int i = 0; i < floor.staffCount; i++)
                GardenersAtWork.Bring(context, floor, context.Game.Template.loungeFloorDef.GetStaffPlacementId(i));
        }
        // Must come after the loop and before the option is chosen: options are scored by income,
        // which has to reflect the corrected floors.
        GardenIncome.Of(context.Game).Invalidate();
        Crates.Restore(context);
        feature.GenAndCacheNextAutoUpgrade(isForced: true);
    }

    public static void OnUpdateFourFPS(FloorAISubController feature, GardenLogicContext context, float deltaTime)
    {
        // Crates count down their own time, so they need each call and not just one every two
        // seconds.
        Crates.OnUpdate(context, deltaTime);
        if ((secTillRefresh[context.Game] -= deltaTime) > 0)
            return;
        secTillRefresh[context.Game] = 2;
        GardenIncome.Of(context.Game).Invalidate();
        // While the button is held, the timer leaves the option alone, so that it doesn't change
        // under the player's finger. Purchases still force a new one.
        if (!HeldButton.IsDown)
            feature.GenAndCacheNextAutoUpgrade(isForced: false);
    }

    public static void ConsumeCostUnlockFloor(this FloorAISubController feature, string floorId)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        int index = game.Template.GetFloorIndex(floorId);
        // Floors open from the bottom up: index 3 needs index 2 to be open, while index 1 needs
        // nothing. Index 0 and unknown IDs (negative) are refused.
        bool isNext = index > 0 && (index == 1 || game.IsFloorUnlocked(game.Template.GetFloorByIndex(index - 1)!.defId));
        LootChest price = LootChest.ChestGold(game.GetFloorUnlockCost(floorId));
        // Refusing a floor that is already open keeps a repeated request from taking the gold
        // twice.
        if (!isNext || game.IsFloorUnlocked(floorId) || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Floor_LvlUp, floorId);
        game.UnlockFloorOnly(floorId);
        // A new floor has no gardener yet; the stored offers are what ChooseGardener later picks
        // from.
        game.SetFloorStaffChoices(floorId, GardenerOffers.Draw(game, floorId, []));
        feature.GenAndCacheNextAutoUpgrade(isForced: true);
    }

    /// <summary>Buys as many of the wanted levels as the player's gold and the garden's level limit allow.</summary>
    public static void ConsumeCostToLvl(this FloorAISubController feature, string floorId, int lvlDelta)
    {
        GardenGame game = feature.Garden.Game;
        if (game.floorManager.GetFloor(floorId) is not { lvl: >= 0 } floor || game.Template.GetFloorIndex(floorId) < 1)
            return;
        // At level 10 with 10 levels wanted and a limit of 15, the target is 15. If the gold
        // covers only three levels, the loop lowers it to 13; if it covers none, it stops at 10
        // and nothing is bought.
        int tgtLvl = Math.Min(floor.lvl + lvlDelta, FloorPrices.HighestLvl(game));
        while (tgtLvl > floor.lvl && FloorPrices.Levels(game, floor, tgtLvl) > game.GetResourceCount(SpecType.Gold))
            tgtLvl--;
        // Also ends requests for zero or fewer levels, before gold is taken.
        if (tgtLvl <= floor.lvl)
            return;
        // The price runs from the floor's present level to the target, so it must be worked out
        // and paid before RaiseLvl changes that level.
        game.ConsumeCost(LootChest.ChestGold(FloorPrices.Levels(game, floor, tgtLvl)), AnalyticsSource.Floor_LvlUp, floorId);
        // GrantStars is evaluated as an argument, so it still sees the old level, and the presents
        // are granted before RaiseLvl receives them.
        GardenGameExt.RaiseLvl(game, floorId, tgtLvl, GrantStars(game, floor.lvl, tgtLvl));
        feature.GenAndCacheNextAutoUpgrade(isForced: true);
    }

    public static void ChooseGardener(this FloorAISubController feature, string floorId, int choiceIndex, int costIndex,
        Action<string?>? doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        // Without an open offer, or with an index outside it, the request ends before any payment.
        if (game.floorManager.GetFloor(floorId)?.staffChoice is not { } choices || !ArrayUtil.IsValidIndex(choiceIndex, choices.Length))
        {
            doneCallback?.Invoke("Error/NoChoice");
            return;
        }
        LootChoice choice = choices[choiceIndex];
        Payment.Pay(context, choice.GetCost(costIndex), AnalyticsSource.Floor_ChooseGardener, floorId, error =>
        {
            // Compares the array itself, not its contents: the gardener is hired only if the offer
            // is still the one that the player chose from.
            if (error == null && game.floorManager.GetFloor(floorId)?.staffChoice == choices)
            {
                // Clearing the offer first makes the check above fail for a second payment on the
                // same offer, so only one gardener is hired.
                game.SetFloorStaffChoices(floorId, null);
                GardenersAtWork.Hire(context, floorId, GardenerOffers.Who(choice));
                GardenerOffers.Withdraw(game, GardenerOffers.Who(choice));
                feature.GenAndCacheNextAutoUpgrade(isForced: true);
            }
            doneCallback?.Invoke(error);
        });
    }

    public static void WatchAdToRerollStaffChoice(this FloorAISubController feature, string floorId, Action<bool>? doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        if (game.floorManager.GetFloor(floorId)?.staffChoice is not { } shown)
        {
            doneCallback?.Invoke(false);
            return;
        }
        GardenerOffers.PayNewFaces(context, floorId, isPaid =>
        {
            // The gardeners shown when the request was made are passed to Draw, so that it knows
            // who was on offer.
            if (isPaid)
                game.SetFloorStaffChoices(floorId, GardenerOffers.Draw(game, floorId, [.. shown.Select(GardenerOffers.Who)]));
            doneCallback?.Invoke(isPaid);
        });
    }

    public static void GenAndCacheNextAutoUpgrade(this FloorAISubController feature, bool isForced) =>
        AutoUpgrade.Refresh(feature.Garden.Game, isForced);

    /// <summary>Buys the level or perk that the large upgrade button shows, if the player has enough gold.</summary>
    public static void PurchaseAutoUpgrade(this FloorAISubController feature)
    {
        GardenLogicContext context = feature.Garden;
        AutoUpgradeOption option = context.Game.cachedAutoUpgradeOption;
        // The cached cost serves only for this early exit; the methods called below work out the
        // price again.
        if (option.cost > context.Game.GetResourceCount(SpecType.Gold))
            return;
        // The option holds a target level, not a number of levels. Target 8 on a floor at 7 buys
        // one level; if the floor has reached 8 by now, the difference is 0 and nothing is bought.
        if (option.upgradeType == AutoUpgradeType.AutoUpgradeLevel)
            feature.ConsumeCostToLvl(option.floorId!, option.tgtLvl - context.Game.floorManager.GetOrAddFloor(option.floorId!).lvl);
        else if (option.upgradeType == AutoUpgradeType.AutoUpgradePerk)
            feature.PurchasePerkManual(option);
    }

    public static void PurchasePerkManual(this FloorAISubController feature, AutoUpgradeOption option)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        if (option.floorId == null || FloorPerks.Next(game, option.floorId, option.perkType) is not { } perk
            || !game.IsFloorUnlocked(option.floorId))
            return;
        Floor floor = game.floorManager.GetOrAddFloor(option.floorId);
        int bought = FloorPerks.Bought(floor, option.perkType);
        LootChest price = LootChest.ChestGold(game.GetPerkUpgradeCostWithDifficulty(option.floorId, option.perkType, bought));
        // For a perk, tgtLvl is the number bought before it, so the first has 0. An option made
        // when two were bought no longer matches once there are three, so an outdated or repeated
        // request takes no gold.
        if (option.tgtLvl != bought || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Floor_LvlUp, perk.perkId);
        FloorPerks.Buy(floor, option.perkType);
        // The income must be worked out anew before the refresh below, or options would be scored
        // without this perk.
        GardenIncome.Of(game).Invalidate();
        // This perk adds a gardener, who has to start work now; FirstUpdate brings gardeners only
        // when a game is loaded.
        if (option.perkType == SpecType.Perk_Gardener)
            GardenersAtWork.AddOne(context, floor);
        // The event counts perk levels from 0, with -1 for none. "bought" is the count before the
        // purchase, so the first perk is reported as -1 to 0.
        game.ModelEventFloorPerkLvlUp.Invoke(
            EventDataPool.instance.GetModelEventFloorPerkLvlData(option.floorId, option.perkType, bought - 1, bought));
        feature.GenAndCacheNextAutoUpgrade(isForced: true);
    }

    /// <summary>
    /// Grants the presents for the stars between two levels and returns them for the level-up
    /// event. The statistic grows by one for each present, so two presents from one purchase add 2.
    /// </summary>
    private static LootChest[] GrantStars(GardenGame game, int oldLvl, int newLvl)
    {
        LootChest[] rewards = Star.Presents(oldLvl, newLvl);
        foreach (LootChest reward in rewards)
        {
            game.GrantLoot(reward, AnalyticsSource.Floor_LvlUp);
            game.ModifyPlayerStatInt(PlayerStat.CropStarsGained, 1);
        }
        return rewards;
    }
}
