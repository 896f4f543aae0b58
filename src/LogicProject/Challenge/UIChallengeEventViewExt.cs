/*
 * Fills the event page with a loading notice, an empty notice, or three widgets: entering the
 * room, starting a vote and the box. Initialize runs again with the stored definitions when the
 * challenge house is updated, which is how the page gets from loading to its content. Clicks in
 * the widgets are passed on through the view's own callbacks.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeEventViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeEventView view, HouseChallengeEventDef? eventDef,
        HouseChallengeDef? challengeDef)
    {
        bool isLoading = !ChallengeHouseAISubControllerExt.IsBackendThere;
        // The empty notice waits until loading is over, so a missing task is not reported before
        // the backend is there.
        view.anchorEmpty?.AddOrRemoveChild(!isLoading && challengeDef == null);
        view.anchorLoading?.AddOrRemoveChild(isLoading);
        if (isLoading || eventDef == null || challengeDef == null)
            return;
        // Reached only when there is a task to show, so a loading or empty page does not count as
        // seen.
        Challenges.SetSeen(game);
        view.EnterWidget = view.anchorEnterWidget!.AddOrGetChild<UIChallengeEnterWidget>();
        view.EnterWidget?.Initialize(game, gameView, eventDef, challengeDef);
        view.EnterWidget?.onButtonClick = id => view.onChallengeEnter?.Invoke(id);
        view.VoteStartWidget = view.anchorVoteStartWidget!.AddOrGetChild<UIChallengeVoteStartWidget>();
        view.VoteStartWidget?.Initialize(game, gameView, eventDef, challengeDef);
        view.VoteStartWidget?.onButtonClick = id => view.onChallengeVoteStart?.Invoke(id);
        view.GachaWidget = view.anchorGachaWidget!.AddOrGetChild<UIChallengeInfoGacha>();
        view.GachaWidget?.Initialize(game, gameView, eventDef, challengeDef);
    }

    public static void OnModelEventAuxChallengeHouseUpdated(this UIChallengeEventView view, ModelEventAuxChallengeHouseUpdatedData data) =>
        Initialize(view.Game!, view.GameView!, view, view.EventDef, view.ChallengeDef);

    /// <summary>
    /// Passes the change on to the enter widget alone, without rebuilding the page.
    /// </summary>
    public static void OnModelEventHouseDecorUsedCountChanged(this UIChallengeEventView view,
        ModelEventHouseDecorUsedCountChangedData data) => view.EnterWidget?.OnModelEventHouseDecorUsedCountChanged(data);
}
