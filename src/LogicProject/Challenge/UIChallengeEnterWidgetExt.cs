/*
 * Chooses the state of the card from two facts: whether a verdict is in, and whether a room was
 * submitted for this task. A verdict takes precedence over a submission. OnEnterButtonClick asks
 * for the verdict again, so a click follows the state at that moment and not the caption. When the
 * use of decor changes, the task info and the rating are renewed, but not the panels or the
 * caption.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The card of the task. It leads to the room, shows the time until the verdict, or opens the verdict on an earlier room.
/// </summary>
public static class UIChallengeEnterWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeEnterWidget widget, HouseChallengeEventDef eventDef,
        HouseChallengeDef def)
    {
        widget.challengeInfo?.Initialize(game, gameView, eventDef, def);
        bool isVerdictIn = Challenges.Verdict(game) != null, isSubmitted = Challenges.Submitted(game, eventDef.id, def) != null;
        // The two conditions are opposites, so one panel is shown at a time. Submitted without a
        // verdict gives the waiting panel; every other combination gives the button.
        widget.enterPanel!.SetActive(isVerdictIn || !isSubmitted);
        widget.votePanel!.SetActive(!isVerdictIn && isSubmitted);
        // Without a verdict the caption depends on whether the current event room belongs to this
        // task: if so the player goes on, otherwise they start furnishing.
        widget.enterButton!.buttonText!.Text = new StringParamLoc(isVerdictIn
            ? "Challenge/SeeResult"
            : game.houseManager.challengeHouseDefId == def.GetChallengeHouseId() ? "Challenge/GoOn" : "Challenge/Furnish");
        widget.ShowTime();
        ShowRating(game, widget);
    }

    /// <summary>
    /// Counts to one past submitEnd: with submitEnd 100 the target is 101. ChallengeDef is read
    /// only if the text exists, and must be set then.
    /// </summary>
    internal static void ShowTime(this UIChallengeEnterWidget widget) =>
        widget.voteTimerText?.Text = new StringParamLoc("Challenge/Done", WaitTime.Until(widget.ChallengeDef!.submitEnd + 1));

    public static void OnEnterButtonClick(HouseGame game, HouseGameView gameView, UIChallengeEnterWidget widget)
    {
        if (Challenges.Verdict(game) is { } result)
            UIChallengeResultViewExt.Open(game, gameView, result);
        else if (widget.ChallengeDef is { } def)
            widget.onButtonClick?.Invoke(def.GetChallengeHouseId());
    }

    public static void OnModelEventHouseDecorUsedCountChanged(this UIChallengeEnterWidget widget,
        ModelEventHouseDecorUsedCountChangedData data)
    {
        widget.challengeInfo?.Refresh();
        ShowRating(widget.Game!, widget);
    }

    /// <summary>Shows the verdict if there is one, otherwise the rating that the room would get now.</summary>
    private static void ShowRating(HouseGame game, UIChallengeEnterWidget widget)
    {
        if (widget.ratingText == null || widget.ChallengeDef is not { } def)
            return;
        // A verdict with a negative rating is passed over, and the text falls back to the current
        // room's rating or to nothing.
        if (Challenges.Verdict(game) is { normalizedRating: >= 0 } verdict)
            widget.ratingText.Text = new StringParamLoc("Challenge/Rating",
                MathF.Round(Ratings.VerdictHearts(verdict.normalizedRating), 1));
        else if (game.houseManager.challengeHouseDefId == def.GetChallengeHouseId()
            && game.houseManager.GetHouse(HouseType.Event) is { } room)
            widget.ratingText.Text = new StringParamLoc("Challenge/SoFar",
                MathF.Round(Ratings.Hearts((float)RoomJudge.Quality(room, def)), 1));
        else
            widget.ratingText.Text = "";
    }
}
