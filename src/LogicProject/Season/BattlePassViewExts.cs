/*
 * Drives the season's screens, from the button on the main screen down to the single tier row. The
 * button opens the view, the view passes model events to its tasks and its widget, and the widget
 * runs the points counter and refreshes the rows through the scroller. Taps travel the other way:
 * a row calls the callbacks copied from its list, and the widget turns requests into view events.
 * What is claimed, bought and reached is read from `game.battlePassManager`, while the widget
 * itself holds only the displayed points, the target points and whether it is waiting for loot.
 */
using Lantern;
using Tolvane.Merrowdale.Season;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class BattlePassHudButtonExt
{
    /// <summary>
    /// Runs the periodic update once at the start, so that the button doesn't show stale content
    /// until the next tick.
    /// </summary>
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BattlePassHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BattlePassHudButton button)
    {
        // Until the player has finished enough gardens, the season counts as absent and the button
        // stays hidden, even if one is active.
        BattlePassDef? season = SeasonPass.IsKnown(game) ? SeasonPass.Running(game) : null;
        // Set before the early return, so that the id is cleared as well when the season ends.
        button.BattlePassId = season?.id;
        button.GameObject.SetActive(season != null);
        if (season == null)
            return;
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(season.endAt - ServerTime.Unix));
        // The two badges exclude each other: until the view has been opened once, "new" hides the
        // alert for rewards that can be taken.
        bool isNew = !game.battlePassManager.wasEventOpened;
        button.anchorNew!.AddOrRemoveChild(isNew);
        button.anchorAlert!.AddOrRemoveChild(!isNew && SeasonPass.IsAnythingToTake(game, season));
    }

    /// <summary>
    /// Only raises the request; `Open` does the opening. Without a subscriber nothing happens, and
    /// no event data is fetched from the pool.
    /// </summary>
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BattlePassHudButton button) =>
        gameView.ViewEventBattlePassOpenRequested?.Invoke(EventDataPool.instance.GetViewEventBattlePassOpenRequestedData());

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // The season is looked up again here, since it may have ended after the button was last
        // updated. In that case the flag below stays unchanged.
        if (SeasonPass.Running(game) is not { } season)
            return;
        // Removes the "new" badge at the button's next update. `SeasonLife.Begin` resets the flag
        // for the next season.
        game.battlePassManager.wasEventOpened = true;
        Panel.Open<BattlePassView>("season/season", panel => panel.Initialize(game, gameView, season.id));
    }
}

public static class BattlePassViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassView view, string battlePassId)
    {
        view.questView!.Initialize(game, gameView);
        view.battlePassWidget!.Initialize(game, gameView, battlePassId);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BattlePassView view)
    {
        // Closes the view if the season has ended or another one has taken its place. Returning
        // here also keeps the code below from using a missing season.
        if (SeasonPass.Running(game) is not { } season || season.id != view.BattlePassId)
        {
            view.RequestClose();
            return;
        }
        // Worked out afresh from the server time on each update, so the timer can't drift as a
        // local countdown could.
        view.battlePassWidget!.battlePassTimer!.SetTimeSpan(TimeSpan.FromSeconds(season.endAt - ServerTime.Unix));
        BattlePassTaskWidgetExt.ShowTime(game, view.questView!);
    }

    public static void OnModelEventBattlePassTaskAdded(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventBattlePassTaskAddedData data) => view.questView!.Initialize(game, gameView);

    public static void OnModelEventBattlePassTaskProgressed(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventBattlePassTaskProgressedData data) =>
        view.questView!.Initialize(game, gameView);

    /// <summary>
    /// Ticks off the task of this type, whereas added and progressed tasks initialize the whole
    /// task list again.
    /// </summary>
    public static void OnModelEventBattlePassTaskCompleted(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventBattlePassTaskCompletedData data) =>
        BattlePassTaskWidgetExt.TickOff(game, gameView, view.questView!, data.curTask.taskType);

    /// <summary>
    /// A purchase can change the pass level, on which the button, the panel and the locks of the
    /// rows depend.
    /// </summary>
    public static void OnModelEventTolStorePurchased(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventTolStorePurchasedData data) => BattlePassWidgetExt.Show(game, gameView, view.battlePassWidget!);

    public static void OnModelEventBattlePassTierRewardsClaimed(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventBattlePassTierRewardsClaimedData data)
    {
        LootGain.FlyFrom(view.battlePassWidget!.scroller!, game, gameView, data.rewards.Select(static r => r.original));
        BattlePassWidgetExt.Show(game, gameView, view.battlePassWidget);
    }

    /// <summary>
    /// Passes on the new total, not the difference; the widget runs from whatever it displays at
    /// the time.
    /// </summary>
    public static void OnModelEventBattlePassPointsUpdated(GardenGame game, GardenGameView gameView, BattlePassView view, ModelEventBattlePassPointsUpdatedData data) =>
        BattlePassWidgetExt.Expect(game, gameView, view.battlePassWidget!, data.newValue);
}

/// <summary>The counter runs after the points; the steps follow it.</summary>
public static class BattlePassWidgetExt
{
    /// <summary>
    /// `ShowPoints` also stores the displayed points, from which a later `RunTo` starts. The
    /// scroller is initialized before `Show`, which updates its rows.
    /// </summary>
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        (widget.TargetBattlePassPoints, widget.IsWaitingForPoints) = (game.battlePassManager.battlePassPoints, false);
        ShowPoints(game, widget, game.battlePassManager.battlePassPoints);
        widget.scroller!.Initialize(game, gameView, widget.BattlePassId!, isDelayLoad: false, isKeepPosition: true);
        Show(game, gameView, widget);
        // Needs a running season, unlike `ShowPoints`, which copes without one.
        int reached = SeasonPass.Reached(game.battlePassManager, SeasonPass.Running(game)!);
        // Scrolls to the first free reward not yet taken, but not past the highest tier reached.
        // With tiers up to index 3 taken and 6 reached, that is 4; with 6 taken as well, it stays
        // at 6. A new season's -1 gives 0.
        widget.scroller.ScrollTo(Math.Min(reached, Math.Max(0, game.battlePassManager.freeClaimed + 1)), null);
    }

    public static void OnBattlePassPurchaseButtonClick(GardenGame game, GardenGameView gameView, BattlePassWidget widget) =>
        Panel.Open<BattlePassPurchaseDialog>("season/buy", panel => panel.Initialize(game, gameView, widget.BattlePassId!));

    public static void OnUnlockTierRequested(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int tierIndex) =>
        gameView.ViewEventBattlePassUnlockTier?.Invoke(EventDataPool.instance.GetViewEventBattlePassUnlockTierData(tierIndex));

    public static void OnRewardClaimRequested(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int tierIndex, bool isPremium) =>
        gameView.ViewEventBattlePassClaimTierRewards?.Invoke(EventDataPool.instance.GetViewEventBattlePassClaimTierRewardsData(tierIndex, isPremium));

    /// <summary>
    /// From now on, `Expect` only stores new points, until `OnLootReceived` lets the counter run.
    /// </summary>
    public static void OnLootSendStart(GardenGame game, GardenGameView gameView, BattlePassWidget widget) => widget.IsWaitingForPoints = true;

    public static void OnLootReceived(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        // If several pieces of loot arrive, only the first one starts the counter; the others find
        // the flag already cleared.
        if (!widget.IsWaitingForPoints)
            return;
        widget.IsWaitingForPoints = false;
        RunTo(game, gameView, widget, widget.TargetBattlePassPoints);
    }

    internal static void Expect(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int points)
    {
        // Stored even while waiting, so that after several changes the counter runs once, straight
        // to the latest total.
        widget.TargetBattlePassPoints = points;
        if (!widget.IsWaitingForPoints)
            RunTo(game, gameView, widget, points);
    }

    internal static void Show(GardenGame game, GardenGameView gameView, BattlePassWidget widget)
    {
        BattlePassManager pass = game.battlePassManager;
        // Owners of the plain pass still see the button, because a second purchase upgrades them
        // to the elite pass.
        widget.battlePassPurchaseButton!.GameObject.SetActive(pass.premiumLvl < BattlePassManager.PREMIUM_LVL_ELITE);
        widget.battlePassPurchasedPanel!.SetActive(SeasonPass.HasPass(pass));
        // The label is optional; without it, the text isn't looked up either.
        widget.purchasedPassText?.Text = CommonUtil.LString(pass.premiumLvl >= BattlePassManager.PREMIUM_LVL_ELITE ? "Season/Elite" : "Season/Plain");
        widget.scroller!.UpdateProgress(pass.battlePassPoints);
    }

    internal static void RunTo(GardenGame game, GardenGameView gameView, BattlePassWidget widget, int points)
    {
        // Read once before the run, because `ShowPoints` overwrites the displayed points at every
        // step. Starting from them rather than from the old target avoids a visible jump.
        int from = widget.DisplayBattlePassPoints;
        // The cast drops fractions, so only whole points appear: from 100 to 125, half the way
        // shows 112, and a part of 1 gives exactly 125.
        Tween.Run(widget, widget.pointUpdateSmoothTime, Ease.OutCubic, part => ShowPoints(game, widget, from + (int)((points - from) * part)));
        // The visible rows get the final points at once and don't wait for the counter.
        foreach (BattlePassItemCellView row in widget.scroller!.GetActiveCells().OfType<BattlePassItemCellView>())
            row.OnBattlePassPointReceived(from, points);
    }

    /// <summary>How far it is to the next step.</summary>
    private static void ShowPoints(GardenGame game, BattlePassWidget widget, int points)
    {
        // Stored before the season check, so that the value stays right even when no season is
        // running.
        widget.DisplayBattlePassPoints = points;
        if (SeasonPass.Running(game) is not { } season)
            return;
        int step = season.GetRewardIndexByPoints(points);
        // At the last tier there is no next one to measure against: only the points are shown and
        // the bar is full, which also avoids dividing by zero.
        bool isLast = step + 1 >= season.rewardTiers.Length;
        int from = season.rewardTiers[step].req, to = isLast ? from : season.rewardTiers[step + 1].req;
        widget.pointsText!.Text = isLast ? new StringParamLoc("{0}", points) : new StringParamLoc("Quest/Progress", points, to);
        // The bar covers only the current tier, while the text shows totals. With tiers at 100 and
        // 150, 120 points read as 120 of 150, but fill 20 / 50 = 0.4 of the bar.
        widget.pointsBar!.FillAmount = isLast ? 1 : (points - from) / (float)(to - from);
    }
}

public static class BattlePassScrollerExt
{
    /// <summary>
    /// An unknown season gives an empty list instead of an error.
    /// </summary>
    public static int GetCellCount(GardenGame game, GardenGameView gameView, BattlePassScroller list, VirtualGrid grid) => BattlePassDef.GetById(list.BattlePassId)?.rewardTiers.Length ?? 0;

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, BattlePassScroller list, int dataIndex) => list.cellViewPrefab;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, BattlePassScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // The cast requires `cellViewPrefab` to be a tier row. The row takes over the list's
        // callbacks and later calls them with its own tier index.
        var row = (BattlePassItemCellView)cell;
        (row.onUnlockTierRequested, row.onFreeRewardClaimRequested, row.onPremRewardClaimRequested) = (list.onUnlockTierRequested, list.onFreeRewardClaimRequested, list.onPremRewardClaimRequested);
        row.Initialize(game, gameView, list.BattlePassId!, dataIndex, game.battlePassManager.battlePassPoints);
    }

    public static void ScrollTo(GardenGame game, GardenGameView gameView, BattlePassScroller list, int rewardTierIndex, Action? doneCallback)
    {
        // The callback below is called as soon as `JumpTo` returns.
        list.enhancedGrid!.JumpTo(rewardTierIndex, new System.Numerics.Vector2(0, 0.5f), 0);
        doneCallback?.Invoke();
    }

    public static void UpdateProgress(GardenGame game, GardenGameView gameView, BattlePassScroller list, int curBattlePassPoint)
    {
        // Rows that aren't active are left out; they get the current points when `UpdateCell`
        // fills them.
        foreach (BattlePassItemCellView row in list.GetActiveCells().OfType<BattlePassItemCellView>())
            row.UpdateProgress(curBattlePassPoint);
    }
}

/// <summary>A prize that can be taken glows; one tap takes all the steps below it too.</summary>
public static class BattlePassItemCellViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassItemCellView row, string battlePassId, int rewardTierIndex, int curBattlePassPoint)
    {
        // The season must exist and the index must lie within its tiers; neither is checked here.
        BattlePassDef season = BattlePassDef.GetById(battlePassId)!;
        BattlePassRewardTier tier = season.rewardTiers[rewardTierIndex];
        // Indices start at 0, but players see tiers counted from 1.
        row.tierNumText!.Text = (rewardTierIndex + 1).ToString(System.Globalization.CultureInfo.InvariantCulture);
        row.freeChestInfo!.Initialize(game, gameView, tier.freeItem);
        row.premChestInfo!.Initialize(game, gameView, tier.premItem);
        row.uiUnlockCost!.Initialize(game, gameView, season.tierUnlockCost);
        UpdateProgress(game, gameView, row, curBattlePassPoint);
    }

    public static void UpdateProgress(GardenGame game, GardenGameView gameView, BattlePassItemCellView row, int curBattlePassPoint)
    {
        BattlePassManager pass = game.battlePassManager;
        BattlePassDef season = BattlePassDef.GetById(row.BattlePassId)!;
        // With index 3 reached, rows 0 to 3 are complete, row 4 is in progress and offers the
        // unlock, and later rows are merely incomplete. So at most one tier can be bought at a
        // time.
        int step = row.RewardTierIndex, reached = season.GetRewardIndexByPoints(curBattlePassPoint);
        row.completedPanel!.SetActive(step <= reached);
        row.incompletePanel!.SetActive(step > reached);
        row.unlockTierButton!.GameObject.SetActive(step == reached + 1);
        row.inProgressPanel!.SetActive(step == reached + 1);
        row.progressText!.Text = new StringParamLoc("Quest/Progress", curBattlePassPoint, season.rewardTiers[step].req);
        // Each row draws half of the line to its neighbours, so the first has no upper half and
        // the last no lower one. The lower half is done only below the reached tier, which matches
        // the colour of the next row's upper half: with 3 reached, the line is done down to row 3
        // and open from there.
        row.topProgressBar!.GameObject.SetActive(step > 0);
        row.topProgressBar.Color = step <= reached ? row.doneColor : row.openColor;
        row.botProgressBar!.GameObject.SetActive(step + 1 < season.rewardTiers.Length);
        row.botProgressBar.Color = step < reached ? row.doneColor : row.openColor;
        // The manager stores only the highest tier taken, so all tiers up to it count as claimed.
        row.freeClaimedPanel!.SetActive(step <= pass.freeClaimed);
        // Whether a reward can be taken depends on the manager's points, not on the ones passed
        // in.
        row.freeCanClaimPanel!.SetActive(SeasonPass.CanTake(pass, season, step, isPremium: false));
        row.premClaimedPanel!.SetActive(step <= pass.premClaimed);
        row.premCanClaimPanel!.SetActive(SeasonPass.CanTake(pass, season, step, isPremium: true));
        row.premLockedPanel!.SetActive(!SeasonPass.HasPass(pass));
    }

    /// <summary>A step that was just reached hops.</summary>
    public static void OnBattlePassPointReceived(GardenGame game, GardenGameView gameView, BattlePassItemCellView row, int oldValue, int newValue)
    {
        row.UpdateProgress(newValue);
        // The old value must lie below the requirement: for a tier at 100, going from 90 to 110
        // makes it hop, but going from 100 to 110 doesn't.
        if (BattlePassDef.GetById(row.BattlePassId)!.rewardTiers[row.RewardTierIndex].req is var wanted && oldValue < wanted && wanted <= newValue)
            Tween.Punch(row.completedPanel!.Transform.Parent!);
    }

    public static void OnUnlockTierButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row) => row.onUnlockTierRequested?.Invoke(row.RewardTierIndex);

    public static void OnFreeClaimButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row) => row.onFreeRewardClaimRequested?.Invoke(row.RewardTierIndex);

    public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView gameView, BattlePassItemCellView row)
    {
        // Without the pass, a tap on the premium reward offers the purchase instead of asking for
        // a claim.
        if (SeasonPass.HasPass(game.battlePassManager))
            row.onPremRewardClaimRequested?.Invoke(row.RewardTierIndex);
        else
            Panel.Open<BattlePassPurchaseDialog>("season/buy", panel => panel.Initialize(game, gameView, row.BattlePassId!));
    }
}
