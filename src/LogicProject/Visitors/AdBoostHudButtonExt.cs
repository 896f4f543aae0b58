/*
 * Drives the golden hour button: what it shows and what a click does. Each update reads the
 * boost's state afresh and shows either the running time or the offered duration, while a click
 * requests the boost, explains it, offers tea or tells how long to wait. The button starts no
 * boost itself but raises a view event.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>HUD button for the golden hour, a temporary boost of income. Shown in the garden and in the greenhouse.</summary>
public static class AdBoostHudButtonExt
{
    private const int FromQuest = 10;

    internal static bool IsKnown(BaseGame game) => HudGate.IsReached(game, FromQuest);

    /// <summary>
    /// Runs one update at once, so the button does not show stale content until the next tick.
    /// </summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, AdBoostHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, AdBoostHudButton button)
    {
        button.GameObject.SetActive(IsKnown(game));
        bool isRunning = Boosts.IsRunning(game, Boosts.GoldenHour);
        button.boostActivePanel!.SetActive(isRunning);
        // A running boost hides the offer, even if another golden hour is ready.
        bool isOffered = !isRunning && GoldenHour.IsReady(game);
        button.durationText!.GameObject.SetActive(isOffered);
        button.teaIcon!.SetActive(GoldenHour.IsPaidWithTea(game));
        button.boostText!.Text = new StringParamLoc("Word/Times", HeartPerks.Of(game, SpecType.Perk_AdBoostMul));
        if (isOffered)
            button.durationText.Text = "+" + TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(GoldenHour.Sec(game)));
        if (isRunning)
        {
            button.activeTimeText!.Text = Boosts.TimeLeft(game, Boosts.GoldenHour);
            // Share of one golden hour still left, capped for when more time is stored: with a
            // length of 3600 seconds, 1800 left gives 0.5 and 5400 gives 1 instead of 1.5.
            button.activeTimeBar!.FillAmount = Math.Min(1, (float)(Boosts.SecLeft(game, Boosts.GoldenHour) / GoldenHour.Sec(game)));
        }
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, AdBoostHudButton button)
    {
        // The order matters: a ready boost is requested without a question, even while one is
        // running. Tea is offered only when neither case applies, and then Request runs through
        // the question panel.
        if (GoldenHour.IsReady(game))
            Request();
        else if (Boosts.IsRunning(game, Boosts.GoldenHour))
            BuffBoostHudButtonExt.Explain(game, button, Boosts.GoldenHour, HeartPerks.Of(game, SpecType.Perk_AdBoostMul));
        else if (TeaBreak.CanHave(game, Boosts.GoldenHour))
            Panel.Ask("Boost/AdBoost", new StringParamLoc("Tea/NoneLeft", BackIn()), Request);
        else
            Panel.Say("Tea/NoneLeft", BackIn());

        // Worked out when called, so the text gives the wait at the time of the click.
        string BackIn() => WaitTime.Of(TeaBreak.ReadyInSec(game, Boosts.GoldenHour));

        void Request() =>
            gameView.ViewEventWatchAdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventWatchAdBoostRequestedData());
    }
}
