/*
 * Switches one panel between two children: the event view with the overview, and the design view
 * in which the room is decorated. EnterRoom and LeaveRoom each unload the other child before they
 * add their own, so EventView and DesignView aren't set at the same time, and calls meant for the
 * absent one do nothing. Refresh stores today's event and task in the panel and then goes through
 * LeaveRoom, so a refresh also takes the player out of the room.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel for the task of the day. It first shows an overview, then the room itself.</summary>
public static class UIHouseChallengeViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel) => Refresh(game, gameView, panel);

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        panel.anchorChallengeEventView!.Unload();
        panel.anchorChallengeDesignView!.Unload();
        (panel.EventView, panel.DesignView) = (null, null);
    }

    /// <summary>Refreshes the panel when a new day brings a new task.</summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        if (!panel.IsDisplay)
            return;
        // Compares ids, with null allowed on both sides: a task that appears or disappears counts
        // as a change, but having none before and none now doesn't.
        if (panel.ChallengeDef?.GetChallengeHouseId() != Challenges.Today?.GetChallengeHouseId())
            Refresh(game, gameView, panel);
        panel.EventView?.OnUpdateFourFPS();
        panel.EventView?.EnterWidget?.ShowTime();
        panel.DesignView?.timerText?.Text = TimeLeft.Until(panel.ChallengeDef?.submitEnd ?? 0);
        // While the event view has something under anchorLoading, each update checks for the
        // backend, and the overview is built anew once it is there.
        if (panel.EventView is { anchorLoading.IsHaveChild: true } && ChallengeHouseAISubControllerExt.IsBackendThere)
            Refresh(game, gameView, panel);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, bool isDisplay)
    {
        panel.GameObject.SetActive(isDisplay);
        if (isDisplay)
            Refresh(game, gameView, panel);
    }

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel,
        ViewEventHouseDisplayCategoryChangedData data) => panel.DesignView?.UpdateDisplay(force: false);

    public static void OnModelEventAuxChallengeHouseUpdated(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel,
        ModelEventAuxChallengeHouseUpdatedData data)
    {
        // A submission for this task ends the visit to the room. LeaveRoom then sets up the event
        // view again, so the event needn't be passed on. If the player is in the room and nothing
        // is submitted, EventView is null and the other branch does nothing.
        if (panel.DesignView != null && panel.ChallengeDef is { } def && Challenges.Submitted(game, panel.EventDef?.id, def) != null)
            LeaveRoom(game, gameView, panel);
        else
            panel.EventView?.OnModelEventAuxChallengeHouseUpdated(data);
    }

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel,
        ModelEventHouseDecorUsedCountChangedData data) =>
        panel.EventView?.OnModelEventHouseDecorUsedCountChanged(data);

    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, long instanceId) =>
        panel.DesignView?.OnHouseDecorEditStart(instanceId);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel) =>
        panel.DesignView?.OnHouseDecorEditEnd();

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel,
        ModelEventHouseDecorInstanceCreatedData data) =>
        panel.DesignView?.OnModelEventHouseDecorInstanceCreated(data);

    private static void Refresh(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        // A hidden panel can skip this, because OnDisplayChanged refreshes it as soon as it is
        // shown.
        if (!panel.IsDisplay)
            return;
        (panel.EventDef, panel.ChallengeDef) = (HouseChallengeEventDef.GetCurActive(), Challenges.Today);
        // The new event and task must be stored before this call, since LeaveRoom hands them to
        // the event view.
        LeaveRoom(game, gameView, panel);
    }

    private static void EnterRoom(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel, HouseChallengeDef def)
    {
        panel.anchorChallengeEventView!.Unload();
        panel.EventView = null;
        Challenges.Room(game, def);
        gameView.SetDisplayHouseType(HouseType.Event, ignoreLock: false);
        panel.DesignView = panel.anchorChallengeDesignView!.AddOrGetChild<UIChallengeDesignView>();
        if (panel.DesignView is not { } design)
            return;
        design.ChallengeDef = def;
        design.houseCategory = HouseCategory.Event;
        design.Initialize(game, gameView, HouseCategory.Event);
        design.onEditStartRequested = panel.RequestEditStart;
        design.onEditEndRequested = panel.RequestEditEnd;
        // Closing the design view leads back to the overview; the panel itself stays open.
        design.onCloseRequested = () => LeaveRoom(game, gameView, panel);
    }

    private static void LeaveRoom(HouseGame game, HouseGameView gameView, UIHouseChallengeView panel)
    {
        // Asks for the end of editing while the design view still exists. Refresh comes through
        // here too, so this also runs when no room is open.
        panel.RequestEditEnd();
        panel.anchorChallengeDesignView!.Unload();
        panel.DesignView = null;
        panel.EventView = panel.anchorChallengeEventView!.AddOrGetChild<UIChallengeEventView>();
        panel.EventView?.Initialize(game, gameView, panel.EventDef, panel.ChallengeDef);
        // The task is read from the panel at the moment of the click, not when the overview was
        // built.
        panel.EventView?.onChallengeEnter = _ => EnterRoom(game, gameView, panel, panel.ChallengeDef!);
        panel.EventView?.onChallengeVoteStart = _ =>
            gameView.ViewEventChallengeVoteStartRequested?.Invoke(EventDataPool.instance.GetViewEventChallengeVoteStartRequestedData());
    }
}
