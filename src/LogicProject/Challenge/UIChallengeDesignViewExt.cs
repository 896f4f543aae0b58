/*
 * Connects the furnishing panel with the room of type HouseType.Event. Clicks in the list become
 * view events that request a new piece, a pet or an unlock, and model events come back to set
 * IsDecorDirty, show progress or start and end the editing of a piece. OnInitialize sets the
 * callbacks of the scroller and the first state of the button. Submitting normally takes two
 * clicks: the first opens a preview, the second takes a picture and sends it. RoomJudge.IsReady
 * decides both the colour of the button and whether a click is accepted.
 */
using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Houses;
using Vector2 = System.Numerics.Vector2;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel in which the player furnishes the room of the day.</summary>
public static class UIChallengeDesignViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        // The task info is optional, but the scroller, the submit button and the decor anchors
        // must be set, as they are used without a null check.
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), panel.ChallengeDef);
        panel.scroller!.onDecorClick = id => TakeOut(game, gameView, id);
        panel.scroller.onBuyDecorClick = id => Offer(game, gameView, panel, id);
        // A pet has no decor type to look up, so it starts where a floor item would.
        panel.scroller.onPetClick = id => gameView.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(HouseType.Event, id,
                RoomSpace.Start(HouseDecorType.FloorItem), Vector2.One));
        panel.scroller.Initialize(game, gameView, panel.ChallengeDef, HouseType.Event, isDelayLoad: true, isKeepPosition: false);
        ShowReady(game, panel);
    }

    /// <summary>
    /// Unloads the edit and buy anchors along with the list, so an unfinished edit or offer leaves
    /// no widget behind, and closes the preview in case it is open.
    /// </summary>
    public static void OnUnload(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        panel.challengeInfo?.Unload();
        panel.scroller!.Unload();
        panel.anchorDecorEditWidget!.Unload();
        panel.anchorDecorEditRect!.Unload();
        panel.anchorDecorBuyWidget!.Unload();
        panel.CloseSubmitPanel();
    }

    public static void RefreshDecors(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        // Keeps the scroll position, unlike OnInitialize, so that the list does not jump back
        // while the player is furnishing.
        panel.scroller!.InitializeGrid(isKeepPosition: true);
        ShowProgress(game, panel);
    }

    public static void OnSubmitButtonClick(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        if (panel.ChallengeDef is not { } def || game.houseManager.GetHouse(HouseType.Event) is not { } room)
            return;
        // Readiness is computed again here instead of being read from the button's colour. A room
        // that is not ready gets a message, and nothing is opened or sent.
        if (!RoomJudge.IsReady(room, def))
        {
            Panel.Say("Challenge/NotYet");
            return;
        }
        // Asks for the edit to end before the room is rendered, for the preview and for the
        // picture.
        panel.RequestEditEnd();
        // On the first click the preview is inactive, so it is shown and the method stops. On the
        // second it is active, the pattern fails and the submission goes on. Without a submitPanel
        // the first click submits directly.
        if (panel.submitPanel is { ActiveSelf: false } look)
        {
            look.SetActive(true);
            panel.submitRender?.Render(game, gameView, room.houseTemplateId, isShowUnit: true, room);
            return;
        }
        // The picture is taken before the preview closes. Without a submitRender it is an empty
        // string, and the request still goes out.
        string picture = panel.submitRender?.RenderToBase64() ?? "";
        panel.CloseSubmitPanel();
        // The ceremony opens before the request is raised, because the ceremony's Arrive and Fail
        // methods look for one that is already open.
        Panel.Open<UIChallengeSubmitCeremony>("challenge/handed_in", ceremony => ceremony.Initialize(
            game, gameView, HouseChallengeEventDef.GetCurActive()!, def, room, ScriptLocalization.Challenge.HandedInText,
            def.rewardSubmit));
        gameView.ViewEventHouseChallengeSubmitRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseChallengeSubmitRequestedData(def.GetChallengeHouseId(), picture));
    }

    /// <summary>
    /// Take returns the widget and its rectangle as a pair. OnHouseDecorEditEnd sets both to null
    /// again, so EditWidget tells whether a piece is being edited.
    /// </summary>
    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, long instanceId) =>
        (panel.EditWidget, panel.EditRect) = SelectedObject.Take(panel, HouseType.Event, instanceId, panel.anchorDecorEditWidget!,
            panel.anchorDecorEditRect!, panel.scrollerWidget);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        // The anchors are cleared by PutDown before the references go, so both halves of the edit
        // state end together.
        SelectedObject.PutDown(panel.anchorDecorEditWidget!, panel.anchorDecorEditRect!, panel.scrollerWidget);
        (panel.EditWidget, panel.EditRect) = (null, null);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, bool isDisplay) =>
        panel.GameObject.SetActive(isDisplay);

    /// <summary>
    /// The list is not rebuilt here. The flag leaves that for later, so the grid does not change in
    /// the middle of an edit.
    /// </summary>
    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHouseDecorOwnedCountChangedData data) => panel.IsDecorDirty = true;

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHouseDecorUsedCountChangedData data)
    {
        panel.IsDecorDirty = true;
        // Show the task's progress at once: IsDecorDirty updates it, too, but only after the player has put the piece down.
        ShowProgress(game, panel);
    }

    public static void OnModelEventHousePetUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHousePetUsedCountChangedData data) => panel.IsDecorDirty = true;

    /// <summary>Selects the piece that the player has just taken from the list, so that it can be moved to its place.</summary>
    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHouseDecorInstanceCreatedData data)
    {
        panel.IsDecorDirty = true;
        // Three conditions keep a piece from being selected: it is not the player's, its template
        // is unknown (the type is then null and matches nothing), or its type is not among the
        // three listed.
        if (data.isPlayerOwned && HouseDecorTemplate.GetById(data.templateId)?.decorType is HouseDecorType.FloorItem
            or HouseDecorType.WallItem or HouseDecorType.Accessories)
            panel.RequestEditStart(data.instanceId);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHouseDecorInstanceRemovedData data)
    {
        panel.IsDecorDirty = true;
        // Ends the edit if the removed piece is the one being edited, since the widget would
        // otherwise refer to a piece that is gone. With no EditWidget the comparison is false.
        if (panel.EditWidget?.InstanceId == data.instanceId)
            panel.RequestEditEnd();
    }

    public static void OnModelEventHouseDecorCatalogUnlocked(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel,
        ModelEventHouseDecorCatalogUnlockedData data) => panel.IsDecorDirty = true;

    private static void ShowProgress(HouseGame game, UIChallengeDesignView panel)
    {
        // Updates the task info and the button together, so that the counts and the colour
        // describe the same state of the room.
        panel.challengeInfo?.Refresh();
        ShowReady(game, panel);
    }

    private static void ShowReady(HouseGame game, UIChallengeDesignView panel)
    {
        // A missing task or a missing room counts as not ready, so the button is gray in those
        // cases too.
        bool isReady = panel.ChallengeDef is { } def && game.houseManager.GetHouse(HouseType.Event) is { } room
            && RoomJudge.IsReady(room, def);
        panel.submitButton!.IsGray = !isReady;
    }

    private static void TakeOut(HouseGame game, HouseGameView gameView, string decorId)
    {
        game.SetHouseDecorSeen(decorId, isSeen: true);
        // The decor type of the template picks the start position, so decorId must belong to a
        // known template. This only requests the piece; OnModelEventHouseDecorInstanceCreated then
        // selects it.
        gameView.ViewEventHouseDecorInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorInstanceCreateRequestedData(
            HouseType.Event, decorId, RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One));
    }

    private static void Offer(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, string decorId)
    {
        // Takes the widget already in the anchor if there is one, so offering a second piece
        // reuses it with a new id and new callbacks.
        panel.BuyWidget = panel.anchorDecorBuyWidget!.AddOrGetChild<UIHouseDecorBuyWidget>();
        panel.BuyWidget?.Initialize(game, gameView, decorId);
        panel.BuyWidget?.onCloseRequested = Close;
        // Closes the offer before asking for the unlock. The id comes in as an argument, so it is
        // still valid once the widget is unloaded.
        panel.BuyWidget?.onBuyRequested = id =>
        {
            Close();
            gameView.ViewEventHouseDecorCatalogUnlockRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorCatalogUnlockRequestedData(id));
        };

        // Shared by cancelling and buying. It also clears BuyWidget, so that nothing keeps using
        // the unloaded widget.
        void Close()
        {
            panel.anchorDecorBuyWidget.Unload();
            panel.BuyWidget = null;
        }
    }
}
