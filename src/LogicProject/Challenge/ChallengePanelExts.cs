/*
 * Switches the challenge tab between two child views: the event view with its task card, vote card
 * and gacha, and the design view in which the room is furnished. EnterRoom and LeaveRoom unload
 * one child before adding the other, and EventView and DesignView hold whichever is there. Refresh
 * reads the current event and challenge into the panel and goes back to the event view. The child
 * widgets pass their clicks up through callbacks, and model events are passed down to the child
 * that is present.
 */
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>The challenge in the houses: first what there is to do today, then the room itself.</summary>
public static class UIHouseChallengeViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel) => Refresh(game, gameView, panel);

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        panel.anchorChallengeEventView!.Unload();
        panel.anchorChallengeDesignView!.Unload();
        (panel.EventView, panel.DesignView) = (null, null);
    }

    /// <summary>A new day brings a new task.</summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        // A hidden panel does no polling; OnDisplayChanged brings it up to date when it is shown
        // again.
        if (!panel.IsDisplay)
            return;
        // Compares ids, so two missing challenges count as equal and cause no refresh. When the id
        // does change, Refresh goes through LeaveRoom, which also takes a player who is still
        // furnishing out of the old room.
        if (panel.ChallengeDef?.GetChallengeHouseId() != Challenges.Today?.GetChallengeHouseId())
            Refresh(game, gameView, panel);
        panel.EventView?.OnUpdateFourFPS();
        panel.DesignView?.timerText?.Text = Challenges.TimeUntil(panel.ChallengeDef?.submitEnd ?? 0);
        // The loading placeholder has a child only while the backend was missing at the last
        // initialization. Once the backend is there, one refresh replaces the placeholder with the
        // real content, and the condition no longer holds.
        if (panel.EventView is { anchorLoading.IsHaveChild: true } && ChallengeHouseAISubControllerExt.IsBackendThere)
            Refresh(game, gameView, panel);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, bool isDisplay)
    {
        panel.GameObject.SetActive(isDisplay);
        if (isDisplay)
            Refresh(game, gameView, panel);
    }

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, ViewEventHouseDisplayCategoryChangedData data) => panel.DesignView?.UpdateDisplay(force: false);

    /// <summary>
    /// If the open room turns out to be submitted, the player is led out of it, which rebuilds the
    /// event view anyway. Otherwise the event view, if there is one, updates itself.
    /// </summary>
    public static void OnModelEventAuxChallengeHouseUpdated(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, ModelEventAuxChallengeHouseUpdatedData data)
    {
        if (panel.DesignView != null && panel.ChallengeDef is { } def && Challenges.Submitted(game, panel.EventDef?.id, def) != null)
            LeaveRoom(game, gameView, panel);
        else
            panel.EventView?.OnModelEventAuxChallengeHouseUpdated(data);
    }

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, ModelEventHouseDecorUsedCountChangedData data) =>
        panel.EventView?.OnModelEventHouseDecorUsedCountChanged(data);

    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, long instanceId) => panel.DesignView?.OnHouseDecorEditStart(instanceId);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel) => panel.DesignView?.OnHouseDecorEditEnd();

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, ModelEventHouseDecorInstanceCreatedData data) =>
        panel.DesignView?.OnModelEventHouseDecorInstanceCreated(data);

    private static void Refresh(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        if (!panel.IsDisplay)
            return;
        (panel.EventDef, panel.ChallengeDef) = (HouseChallengeEventDef.GetCurActive(), Challenges.Today);
        // Used here for its second half as well: it builds the event view even when no room was
        // open. The definitions must be set before, because it hands them on.
        LeaveRoom(game, gameView, panel);
    }

    /// <summary>
    /// Swaps the event view for the design view. The old child is unloaded and its field cleared
    /// first, so later events don't reach a view that is gone.
    /// </summary>
    private static void EnterRoom(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, HouseChallengeDef def)
    {
        panel.anchorChallengeEventView!.Unload();
        panel.EventView = null;
        // The returned value isn't used. The call comes before the display is switched to the
        // event house, whose room the design view then works on.
        Challenges.Room(game, def);
        gameView.SetDisplayHouseType(HouseType.Event, ignoreLock: false);
        panel.DesignView = panel.anchorChallengeDesignView!.AddOrGetChild<UIChallengeDesignView>();
        if (panel.DesignView is not { } design)
            return;
        // Must be set before Initialize, as the design view reads it while setting up its info,
        // its list and its submit button.
        design.ChallengeDef = def;
        design.houseCategory = HouseCategory.Event;
        design.Initialize(game, gameView, HouseCategory.Event);
        // The design view doesn't edit by itself. It asks this panel, which sends the start and
        // end of an edit back down through OnHouseDecorEditStart and OnHouseDecorEditEnd.
        design.onEditStartRequested = panel.RequestEditStart;
        design.onEditEndRequested = panel.RequestEditEnd;
        design.onCloseRequested = () => LeaveRoom(game, gameView, panel);
    }

    private static void LeaveRoom(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        // Ends a running edit while DesignView is still set; after the next two lines the end of
        // the edit would no longer reach it.
        panel.RequestEditEnd();
        panel.anchorChallengeDesignView!.Unload();
        panel.DesignView = null;
        panel.EventView = panel.anchorChallengeEventView!.AddOrGetChild<UIChallengeEventView>();
        panel.EventView?.Initialize(game, gameView, panel.EventDef, panel.ChallengeDef);
        // Ignores the id it is given and reads the panel's challenge at the time of the click.
        panel.EventView?.onChallengeEnter = _ => EnterRoom(game, gameView, panel, panel.ChallengeDef!);
        panel.EventView?.onChallengeVoteStart = _ => gameView.ViewEventChallengeVoteStartRequested?.Invoke(EventDataPool.instance.GetViewEventChallengeVoteStartRequestedData());
    }
}

public static class UIChallengeEventViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeEventView view, HouseChallengeEventDef? eventDef, HouseChallengeDef? challengeDef)
    {
        // Three outcomes: no backend shows the loading placeholder, a backend without a challenge
        // shows the empty one, and with both definitions present the widgets are built.
        bool isLoading = !ChallengeHouseAISubControllerExt.IsBackendThere;
        view.anchorEmpty?.AddOrRemoveChild(!isLoading && challengeDef == null);
        view.anchorLoading?.AddOrRemoveChild(isLoading);
        if (isLoading || eventDef == null || challengeDef == null)
            return;
        // Reached only past the check above, so a challenge isn't marked as seen while the player
        // is looking at a placeholder.
        Challenges.SetSeen(game);
        view.EnterWidget = view.anchorEnterWidget!.AddOrGetChild<UIChallengeEnterWidget>();
        view.EnterWidget?.Initialize(game, gameView, eventDef, challengeDef);
        // The callback is looked up at the click and not copied now, because LeaveRoom assigns
        // onChallengeEnter only after this method has returned. The vote callback below works the
        // same way.
        view.EnterWidget?.onButtonClick = id => view.onChallengeEnter?.Invoke(id);
        view.VoteStartWidget = view.anchorVoteStartWidget!.AddOrGetChild<UIChallengeVoteStartWidget>();
        view.VoteStartWidget?.Initialize(game, gameView, eventDef, challengeDef);
        view.VoteStartWidget?.onButtonClick = id => view.onChallengeVoteStart?.Invoke(id);
        view.GachaWidget = view.anchorGachaWidget!.AddOrGetChild<UIChallengeInfoGacha>();
        view.GachaWidget?.Initialize(game, gameView, eventDef, challengeDef);
    }

    /// <summary>
    /// Runs the whole initialization again with the definitions the view already holds.
    /// AddOrGetChild lets that happen without a second set of widgets.
    /// </summary>
    public static void OnModelEventAuxChallengeHouseUpdated(HouseGame game, HouseGameView gameView, UIChallengeEventView view, ModelEventAuxChallengeHouseUpdatedData data) =>
        Initialize(game, gameView, view, view.EventDef, view.ChallengeDef);

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeEventView view, ModelEventHouseDecorUsedCountChangedData data) => view.EnterWidget?.OnModelEventHouseDecorUsedCountChanged(data);
}

/// <summary>The card of the task: to furnish it, to wait for the valley, or to hear what they said of an earlier one.</summary>
public static class UIChallengeEnterWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeEnterWidget widget, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        widget.challengeInfo?.Initialize(game, gameView, eventDef, def);
        bool isVerdictIn = Challenges.Verdict(game) != null, isSubmitted = Challenges.Submitted(game, eventDef.id, def) != null;
        // A verdict comes before everything else. With one, the enter panel shows even if today's
        // room is submitted; without one, a submitted room shows the vote panel and an open task
        // shows the enter panel.
        widget.enterPanel!.SetActive(isVerdictIn || !isSubmitted);
        widget.votePanel!.SetActive(!isVerdictIn && isSubmitted);
        // Checked in this order: a waiting verdict, then a room already begun for this very
        // challenge, then a fresh start. OnEnterButtonClick tests the verdict first too, so label
        // and action agree.
        widget.enterButton!.buttonText!.Text = new StringParamLoc(isVerdictIn ? "Challenge/SeeResult" : game.houseManager.challengeHouseDefId == def.GetChallengeHouseId() ? "Challenge/GoOn" : "Challenge/Furnish");
        // Counts to one past submitEnd, unlike the timer in the design view, which counts to
        // submitEnd itself.
        widget.voteTimerText?.Text = new StringParamLoc("Challenge/Done", Challenges.TimeUntil(def.submitEnd + 1));
        ShowRating(game, widget);
    }

    public static void OnEnterButtonClick(HouseGame game, HouseGameView gameView, UIChallengeEnterWidget widget)
    {
        if (Challenges.Verdict(game) is { } result)
            UIChallengeResultViewExt.Open(game, gameView, result);
        else if (widget.ChallengeDef is { } def)
            widget.onButtonClick?.Invoke(def.GetChallengeHouseId());
    }

    /// <summary>
    /// Placing or removing a piece can change the room's quality, so the provisional rating is
    /// worked out again along with the info.
    /// </summary>
    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeEnterWidget widget, ModelEventHouseDecorUsedCountChangedData data)
    {
        widget.challengeInfo?.Refresh();
        ShowRating(game, widget);
    }

    /// <summary>The valley's word once it is known, until then what the room promises.</summary>
    private static void ShowRating(HouseGame game, UIChallengeEnterWidget widget)
    {
        if (widget.ratingText == null || widget.ChallengeDef is not { } def)
            return;
        // A verdict with a negative rating doesn't match and falls through to the room's own
        // quality. That is shown only if the room belongs to this challenge; otherwise the text is
        // emptied. Hearts are rounded to one decimal, so 3.46 reads as 3.5.
        if (Challenges.Verdict(game) is { normalizedRating: >= 0 } verdict)
            widget.ratingText.Text = new StringParamLoc("Challenge/Rating", MathF.Round(Ratings.Hearts(verdict.normalizedRating), 1));
        else if (game.houseManager.challengeHouseDefId == def.GetChallengeHouseId() && game.houseManager.GetHouse(HouseType.Event) is { } room)
            widget.ratingText.Text = new StringParamLoc("Challenge/SoFar", MathF.Round(Ratings.Hearts((float)RoomJudge.Quality(room, def)), 1));
        else
            widget.ratingText.Text = "";
    }
}

public static class UIChallengeVoteStartWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        widget.uiReward?.Initialize(game, gameView, ChallengeHouseAISubControllerExt.VoteReward);
        OnUpdateFourFPS(game, gameView, widget);
    }

    /// <summary>
    /// Initialize calls this as well, so the card is right from the first frame. With 2 votes left
    /// the vote and reward panels show; with 0 the timer panel takes their place.
    /// </summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget)
    {
        int left = game.GetChallengeHouseNumVotesLeft();
        widget.votePanel!.SetActive(left > 0);
        widget.rewardPanel?.SetActive(left > 0);
        widget.timerPanel!.SetActive(left <= 0);
        widget.timerText?.Text = left > 0 ? new StringParamLoc("Challenge/VotesLeft", left) : new StringParamLoc("Challenge/NoVotes");
    }

    /// <summary>
    /// Passes the challenge id up to the event view, whose handler from LeaveRoom ignores it and
    /// requests the start of voting.
    /// </summary>
    public static void OnVoteButtonClick(HouseGame game, HouseGameView gameView, UIChallengeVoteStartWidget widget) => widget.onButtonClick?.Invoke(widget.ChallengeDef!.GetChallengeHouseId());
}
