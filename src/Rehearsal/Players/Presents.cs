/*
 * Claims what has built up while the player was away and keeps the daily streak and the hearts up
 * to date. HomePlayerExt runs these deeds in each round, the chest, streak and gift near the
 * start, because they bring in resources that later deeds spend. RaceVisitorExt uses TakeChest for
 * a race's garden as well.
 */
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Streak;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>Collects the rewards that wait for a returning player.</summary>
internal static class Presents
{
    private const int SpareGems = 24;

    /// <summary>Collects the income of the time away: multiplied for a tea break if possible, else for gems if there are many.</summary>
    internal static void TakeChest(GameModes modes, Action<string> news)
    {
        var chest = modes.Feature<AFKGardenAISubController>();
        if (chest.cachedAfkSec < 0)
            return;
        // Claims are tried in the order 1, 2, 0 until one reports no error. The callback sets
        // isPaid, so it must run before ClaimAFKGold returns; otherwise a further claim would
        // follow a successful one.
        bool isPaid = false;
        chest.ClaimAFKGold(1, (error, _) => isPaid = error == null);
        // The gems must cover the price plus 24, so that those 24 remain after paying.
        if (!isPaid && TimeAway.IsWorthGems(modes.gardenGame, chest.cachedAfkGold)
            && modes.gardenGame.GetResourceCount(SpecType.Gems) >= TimeAway.GemPrice.dropCount + SpareGems)
            chest.ClaimAFKGold(2, (error, _) => isPaid = error == null);
        if (!isPaid)
            chest.ClaimAFKGold(0, static (_, _) => { });
    }

    internal static void KeepStreak(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        if (!DailyStreak.IsBroken(game.dailyStreakManager))
            return;
        // A charge is preferred, and Repair is tried only without one. The streak is then checked
        // again, because starting over is the last resort for one that is still broken.
        if (!DailyStreak.UseCharge(game))
            DailyStreak.Repair(modes.gardenGameAI.context);
        if (DailyStreak.IsBroken(game.dailyStreakManager))
            DailyStreak.StartOver(game);
    }

    internal static void TakeGift(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        // Hand.Press expects its purse to shrink, so the purchase count is passed negated: a first
        // purchase takes it from 0 to -1.
        if (StoreHudButtonExt.IsOpen(game) && Dresser.FindOffer(game, "GiftOfTheDay") is { } gift
            && game.storeManager.tolStoreData!.GetOfferById(gift) is { } offer && !offer.IsAway())
            Hand.Use<StoreItemCell>(modes, "store/cell", (cell, garden, _) => cell.Initialize(game, garden, offer),
                cell => Hand.Press(cell.costButton!.button!.onClick, () => new IdleNum(-game.storeManager.GetPurchaseCount(gift)),
                    "the present of the day"));
    }

    internal static void RaiseHearts(GameModes modes, Action<string> news)
    {
        if (!ResourceViewExt.AreHeartsKnown(modes.gardenGame))
            return;
        // The call in the condition does the work; null means that no further level was gained.
        while (modes.Feature<HeartLvlAISubController>().ConsumeCostAndLvlUp() != null) { }
    }
}
