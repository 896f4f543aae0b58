/*
 * Keeps the button for the day's room task up to date, four times a second and whenever challenge
 * data changes. Both ways lead through the same update, which hides the button if no task is known
 * and otherwise sets its timer, alerts and icon. A click leads to the event room.
 */
using Lantern;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class ChallengeHudButtonExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ChallengeHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    /// <summary>Shows the button until the player has submitted today's room, and while a verdict is waiting.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, ChallengeHudButton button)
    {
        HouseChallengeDef? today = Challenges.IsKnown(game) ? Challenges.Today : null;
        bool isVerdictIn = today != null && Challenges.Verdict(game) != null;
        // A verdict keeps the button visible after the room was submitted. Without a known task
        // today it is hidden in any case, since isVerdictIn is then false as well.
        button.GameObject.SetActive(today != null
            && (isVerdictIn || Challenges.Submitted(game, HouseChallengeEventDef.GetCurActive()?.id, today) == null));
        if (today == null)
            return;
        button.timerText?.Text = TimeLeft.Until(today.submitEnd);
        // The alerts exclude each other: a waiting verdict takes the first, and a new task gets
        // the small one only if there is no verdict.
        button.anchorAlert?.AddOrRemoveChild(isVerdictIn);
        button.anchorAlertSmall?.AddOrRemoveChild(!isVerdictIn && Challenges.IsNew(game));
        // Use the furniture that the task provides as the icon: it says more about the task than a general one.
        if (button.anchorIcon?.AddOrGetChild<Image>() is { } icon && today.hDecorReq is [{ } lent, ..])
            icon.Sprite = HouseDecorTemplate.GetById(lent.dropType)?.thumbnailSprite?.GetSprite();
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ChallengeHudButton button)
    {
        // The event room is chosen first, so that it is already set when the change to the house
        // view is requested.
        gameView.ViewEventSetDisplayHouseType?.Invoke(
            EventDataPool.instance.GetViewEventSetDisplayHouseTypeData(HouseType.Event, ignoreLock: true));
        gameView.ViewEventGameViewStateChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.HouseGame));
    }

    public static void OnModelEventAuxChallengeHouseUpdated(BaseGame game, BaseGameView gameView, ChallengeHudButton button,
        ModelEventAuxChallengeHouseUpdatedData data) => OnUpdateFourFPS(game, gameView, button);
}
