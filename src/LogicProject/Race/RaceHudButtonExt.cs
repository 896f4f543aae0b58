/*
 * Shows the race button while a race runs and its HUD gate is open, and opens the race panel on a
 * click. The periodic update handles visibility, the timer and the "new" mark, which stays until
 * the panel is first opened. The alert is recalculated at the start and after each backend update,
 * and a click clears it.
 */
using Lantern;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// HUD button of the running race. It is animated when the player earns points, and has an alert when rivals have overtaken the player.
/// </summary>
public static class RaceHudButtonExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, RaceHudButton button)
    {
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>("hud/race"));
        // Sets visibility and timer now instead of leaving them unset until the first periodic
        // update.
        OnUpdateFourFPS(game, gameView, button);
        ShowPassed(game, button);
    }

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, RaceHudButton button)
    {
        LiveEventDef? race = Races.Running(game) is { } running && HudGate.IsOpen(game, "Race") ? running : null;
        button.GameObject.SetActive(race != null);
        if (race == null)
            return;
        button.timerText!.Text = TimeLeft.Until(race.endAt);
        button.anchorNew!.AddOrRemoveChild(!game.liveEventManager.wasEventOpened);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, RaceHudButton button)
    {
        // The race can end between the last periodic update and the click.
        if (Races.Running(game) is not { } race)
            return;
        game.liveEventManager.wasEventOpened = true;
        Panel.Open<UIRaceEventView>("race/race", panel => panel.Initialize(game, gameView, race.id, Races.Standing(game, race.id)));
        button.anchorAlert!.AddOrRemoveChild(false);
    }

    public static void OnModelEventAuxRaceUpdated(BaseGame game, BaseGameView gameView, RaceHudButton button,
        ModelEventAuxRaceUpdatedData data) => ShowPassed(game, button);

    public static void OnModelEventRaceJournalUpdated(BaseGame game, BaseGameView gameView, RaceHudButton button,
        ModelEventRaceJournalUpdatedData data) => Tween.Punch(button.Transform, 0.2f, 0.4f);

    /// <summary>
    /// Compares the player's place in the current standing with what Races.Passed reports; without
    /// a running race the alert is removed.
    /// </summary>
    private static void ShowPassed(BaseGame game, RaceHudButton button) =>
        button.anchorAlert!.AddOrRemoveChild(Races.Running(game) is { } race
            && Races.Passed(game, Races.Place(game, Races.Standing(game, race.id))) > 0);
}
