/*
 * Keeps the open season view in step with the game. A periodic update writes the time left and
 * closes the view once its season is over, while model events rebuild the tasks, redraw the tiers
 * or hand new points to the widget. The handlers keep no state of their own: they read
 * `game.battlePassManager` and pass the work on to `questView` and `battlePassWidget`, which
 * `Initialize` must have set up first.
 */
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

public static class BattlePassViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassView view, string battlePassId)
    {
        view.questView!.Initialize(game, gameView);
        view.battlePassWidget!.Initialize(game, gameView, battlePassId);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BattlePassView view)
    {
        // `Running` gives null when no season is active or the player isn't in it. The id check
        // also closes a view that was opened for an earlier season, so that it never shows the
        // time of the next one.
        if (SeasonPass.Running(game) is not { } season || season.id != view.BattlePassId)
        {
            view.RequestClose();
            return;
        }
        view.battlePassWidget!.battlePassTimer!.timerText!.Text = TimeLeft.Until(season.endAt);
        BattlePassTaskWidgetExt.ShowTime(game, view.questView!);
    }

    public static void OnModelEventBattlePassTaskAdded(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventBattlePassTaskAddedData data) => view.questView!.Initialize(game, gameView);

    public static void OnModelEventBattlePassTaskProgressed(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventBattlePassTaskProgressedData data) =>
        view.questView!.Initialize(game, gameView);

    public static void OnModelEventBattlePassTaskCompleted(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventBattlePassTaskCompletedData data) =>
        BattlePassTaskWidgetExt.TickOff(game, gameView, view.questView!, data.curTask.taskType);

    public static void OnModelEventTolStorePurchased(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventTolStorePurchasedData data) => BattlePassWidgetExt.Show(game, gameView, view.battlePassWidget!);

    public static void OnModelEventBattlePassTierRewardsClaimed(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventBattlePassTierRewardsClaimedData data)
    {
        // The rewards start flying from the tier list, then `Show` redraws the visible rows from
        // the claimed tiers.
        LootGain.FlyFrom(view.battlePassWidget!.scroller!, game, gameView, data.rewards.Select(static r => r.original));
        BattlePassWidgetExt.Show(game, gameView, view.battlePassWidget);
    }

    /// <summary>Updates the price of the next tier, whose colour tells whether the player has enough gems.</summary>
    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventResourceUpdatedData data)
    {
        // Changes of other resources can't affect the price, so they cause no redraw.
        if (data.specType == BattlePassDef.GetById(view.BattlePassId!)?.tierUnlockCost?.specType)
            view.battlePassWidget!.scroller!.UpdateProgress(game.battlePassManager.battlePassPoints);
    }

    /// <summary>
    /// The new total goes through `Expect`, which holds the counter back while loot is still
    /// flying.
    /// </summary>
    public static void OnModelEventBattlePassPointsUpdated(GardenGame game, GardenGameView gameView, BattlePassView view,
        ModelEventBattlePassPointsUpdatedData data) =>
        BattlePassWidgetExt.Expect(game, gameView, view.battlePassWidget!, data.newValue);
}
