/*
 * Shows or hides the season button and opens the season panel. Each update decides afresh whether
 * a season can be shown, then sets the timer and badges. A click only raises a view event; Open
 * shows the panel and sets wasEventOpened, after which the alert badge can replace the new badge.
 */
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

public static class BattlePassHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BattlePassHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BattlePassHudButton button)
    {
        BattlePassDef? season = SeasonPass.IsKnown(game) ? SeasonPass.Running(game) : null;
        if (season != null && !HudGate.IsOpen(game, "Season"))
            season = null;
        button.BattlePassId = season?.id;
        button.GameObject.SetActive(season != null);
        // Without a season the id is null and the button is hidden, so the timer and badges can
        // keep their old values.
        if (season == null)
            return;
        button.timerText!.Text = TimeLeft.Until(season.endAt);
        bool isNew = !game.battlePassManager.wasEventOpened;
        button.anchorNew!.AddOrRemoveChild(isNew);
        button.anchorAlert!.AddOrRemoveChild(!isNew && SeasonPass.IsAnythingToTake(game, season));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BattlePassHudButton button) =>
        gameView.ViewEventBattlePassOpenRequested?.Invoke(EventDataPool.instance.GetViewEventBattlePassOpenRequestedData());

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        if (SeasonPass.Running(game) is not { } season)
            return;
        game.battlePassManager.wasEventOpened = true;
        Panel.Open<BattlePassView>("season/season", panel => panel.Initialize(game, gameView, season.id));
    }
}
