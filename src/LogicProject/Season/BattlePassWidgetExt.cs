/*
 * Runs the points counter, the pass button and the requests that start in the tier list. New
 * points arrive through `Expect`, which stores the target and starts `RunTo` at once, or leaves
 * that to `OnLootReceived` if loot is on its way. `RunTo` animates the number through `ShowPoints`
 * and informs the visible rows, while `Show` redraws whatever depends on the pass and the claims.
 * `OnInitialize` has to come first, because it sets the displayed points from which each run
 * starts.
 */
using Lantern;
using Tolvane.Merrowdale.Season;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the season's points and tiers. The counter isn't updated while points are still flying to it.</summary>
public static class BattlePassWidgetExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        (widget.TargetBattlePassPoints, widget.IsWaitingForPoints) = (game.battlePassManager.battlePassPoints, false);
        ShowPoints(game, widget, game.battlePassManager.battlePassPoints);
        widget.scroller!.Initialize(game, gameView, widget.BattlePassId!, isDelayLoad: false, isKeepPosition: true);
        Show(game, gameView, widget);
        int reached = SeasonPass.Reached(game.battlePassManager, SeasonPass.Running(game)!);
        // Aims at the first free reward still to be taken, limited to the tiers reached: with
        // index 1 taken and 5 reached, it scrolls to 2.
        widget.scroller.ScrollTo(Math.Min(reached, Math.Max(0, game.battlePassManager.freeClaimed + 1)), null);
    }

    public static void OnBattlePassPurchaseButtonClick(GardenGame game, GardenGameView gameView, BattlePassWidget widget) =>
        Panel.Open<BattlePassPurchaseDialog>("season/buy", panel => panel.Initialize(game, gameView, widget.BattlePassId!));

    /// <summary>
    /// Unlocks the next tier for gems, after a confirmation. Without one, the player could easily buy a tier by mistake: its price is where
    /// other tiers have their rewards, and after a purchase, the next price appears at the same place.
    /// </summary>
    public static void OnUnlockTierRequested(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int tierIndex)
    {
        // `Skip` lowers the price for the last tier if some of its points are already there: if it
        // takes 100 points, 40 are missing and the full price is 50, the dialog asks for 20. The
        // season must have an unlock price.
        if (BattlePassDef.GetById(widget.BattlePassId!) is { } season)
            Panel.Ask("BattlePass/Title",
                new StringParamLoc("Season/BuyStep", SeasonPass.Skip(season, game.battlePassManager.battlePassPoints).Price!.dropCount),
                () => gameView.ViewEventBattlePassUnlockTier?.Invoke(
                    EventDataPool.instance.GetViewEventBattlePassUnlockTierData(tierIndex)));
    }

    public static void OnRewardClaimRequested(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int tierIndex,
        bool isPremium)
    {
        // Checked before the sound, so that a tap on a reward already taken, not yet reached or
        // lacking the pass has no effect at all.
        if (!SeasonPass.CanTake(game.battlePassManager, BattlePassDef.GetById(widget.BattlePassId!)!, tierIndex, isPremium))
            return;
        Audio.AudioTrigger.PlaySound("quest_done");
        gameView.ViewEventBattlePassClaimTierRewards?.Invoke(
            EventDataPool.instance.GetViewEventBattlePassClaimTierRewardsData(tierIndex, isPremium));
    }

    public static void OnLootSendStart(GardenGame game, GardenGameView gameView, BattlePassWidget widget) =>
        widget.IsWaitingForPoints = true;

    public static void OnLootReceived(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        // Loot that arrives without a preceding `OnLootSendStart` must not start the counter, and
        // neither must the later pieces of a batch.
        if (!widget.IsWaitingForPoints)
            return;
        widget.IsWaitingForPoints = false;
        RunTo(game, gameView, widget, widget.TargetBattlePassPoints);
    }

    internal static void Expect(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int points)
    {
        // While loot is flying, a newer total simply replaces the stored one.
        widget.TargetBattlePassPoints = points;
        if (!widget.IsWaitingForPoints)
            RunTo(game, gameView, widget, points);
    }

    internal static void Show(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        BattlePassManager pass = game.battlePassManager;
        widget.battlePassPurchaseButton!.GameObject.SetActive(pass.premiumLvl < BattlePassManager.PREMIUM_LVL_ELITE);
        // If the player already has the plain pass, the button offers the upgrade to the elite pass.
        widget.battlePassPurchaseButton.GetComponent<TermLabel>()!.SetTerm(SeasonPass.HasPass(pass)
            ? "Season/GetCompany"
            : "Season/GetPass");
        widget.battlePassPurchasedPanel!.SetActive(SeasonPass.HasPass(pass));
        widget.purchasedPassText?.Text = CommonUtil.LString(pass.premiumLvl >= BattlePassManager.PREMIUM_LVL_ELITE
            ? "Season/Elite"
            : "Season/Plain");
        widget.scroller!.UpdateProgress(pass.battlePassPoints);
    }

    internal static void RunTo(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int points)
    {
        // Kept in a local variable, since each step of the run changes the displayed points. The
        // run would otherwise build on its own progress.
        int from = widget.DisplayBattlePassPoints;
        Tween.Run(widget, widget.pointUpdateSmoothTime, Ease.OutCubic,
            part => ShowPoints(game, widget, from + (int)((points - from) * part)));
        foreach (BattlePassItemCellView row in widget.scroller!.GetActiveCells().OfType<BattlePassItemCellView>())
            row.OnBattlePassPointReceived(from, points, ServerTime.Unix);
    }

    /// <summary>Shows the progress to the next tier.</summary>
    private static void ShowPoints(GardenGame game, BattlePassWidget widget, int points)
    {
        widget.DisplayBattlePassPoints = points;
        if (SeasonPass.Running(game) is not { } season)
            return;
        (int have, int need) = SeasonPass.Progress(season, points);
        // Both numbers count from the start of the current tier: with tiers at 100 and 150, 120
        // points show as 20 of 50. Beyond the last tier, `Progress` caps them at 50 of 50, so the
        // bar stays full.
        widget.pointsText!.Text = new StringParamLoc("Quest/Progress", have, need);
        widget.pointsBar!.FillAmount = have / (float)need;
    }
}
