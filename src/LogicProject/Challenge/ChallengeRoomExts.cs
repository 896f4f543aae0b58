/*
 * Lets the player furnish the event room and hand it in, with a list of pieces and pets to take
 * from. Clicks in the list become requests on the view's events, and the model events that answer
 * them mark the design view's list as out of date or start an edit. InitializeData fills CellDatas
 * with objects of different types, and GetCellPrefab and UpdateChildCell both go by those types,
 * so a new kind of entry has to be handled in all three. Handing in opens the ceremony first and
 * sends the request after it.
 */
using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;
using Vector2 = System.Numerics.Vector2;

namespace Tolvane.Merrowdale.View;

/// <summary>Furnishing the room of the day with what the player has, or buys.</summary>
public static class UIChallengeDesignViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), panel.ChallengeDef);
        // The callbacks are set before the list is initialized below, because cells copy them when
        // they are filled.
        panel.scroller!.onDecorClick = id => TakeOut(game, gameView, id);
        panel.scroller.onBuyDecorClick = id => Offer(game, gameView, panel, id);
        // Pets start at the same place as floor pieces, since they have no decor type of their own
        // to look a start up with.
        panel.scroller.onPetClick = id => gameView.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(HouseType.Event, id, RoomSpace.Start(HouseDecorType.FloorItem), Vector2.One));
        panel.scroller.Initialize(game, gameView, panel.ChallengeDef, HouseType.Event, isDelayLoad: true, isKeepPosition: false);
        ShowReady(game, panel);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        panel.challengeInfo?.Unload();
        panel.scroller!.Unload();
        panel.anchorDecorEditWidget!.Unload();
        panel.anchorDecorEditRect!.Unload();
        panel.anchorDecorBuyWidget!.Unload();
        panel.CloseSubmitPanel();
    }

    /// <summary>
    /// Rebuilds the list without moving the player's scroll position, then brings the info and the
    /// submit button in line with the room as it is now.
    /// </summary>
    public static void RefreshDecors(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        panel.scroller!.InitializeGrid(isKeepPosition: true);
        panel.challengeInfo?.Refresh();
        ShowReady(game, panel);
    }

    /// <summary>
    /// Takes two presses when there is a submit panel: the first opens it with a picture of the
    /// room, the second hands the room in. Without that panel the first press hands in at once.
    /// </summary>
    public static void OnSubmitButtonClick(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        if (panel.ChallengeDef is not { } def || game.houseManager.GetHouse(HouseType.Event) is not { } room)
            return;
        // The greyed button can still be pressed, so readiness is checked here again and the
        // player is told why nothing happens.
        if (!RoomJudge.IsReady(room, def))
        {
            Panel.Say("Challenge/NotYet");
            return;
        }
        // Ends a running edit before the room is rendered or handed in.
        panel.RequestEditEnd();
        if (panel.submitPanel is { ActiveSelf: false } look)
        {
            look.SetActive(true);
            panel.submitRender?.Render(game, gameView, room.houseTemplateId, isShowUnit: true, room);
            return;
        }
        // The picture is taken from the submit panel's own render, so this has to happen before
        // the panel is closed.
        string picture = panel.submitRender?.RenderToBase64() ?? "";
        panel.CloseSubmitPanel();
        // Opened before the request goes out: the ceremony's Arrive and Fail look for an open
        // overlay, and a quick answer would otherwise find none.
        Panel.Open<UIChallengeSubmitCeremony>("challenge/handed_in", ceremony => ceremony.Initialize(
            game, gameView, HouseChallengeEventDef.GetCurActive()!, def, room, CommonUtil.LString("Challenge/HandedInText"), def.rewardSubmit));
        gameView.ViewEventHouseChallengeSubmitRequested?.Invoke(EventDataPool.instance.GetViewEventHouseChallengeSubmitRequestedData(def.GetChallengeHouseId(), picture));
    }

    /// <summary>
    /// Keeps the two widgets that PieceAtHand.Take returns. EditWidget is needed later to tell
    /// whether a removed piece is the one in hand.
    /// </summary>
    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, long instanceId) =>
        (panel.EditWidget, panel.EditRect) = PieceAtHand.Take(panel, HouseType.Event, instanceId, panel.anchorDecorEditWidget!, panel.anchorDecorEditRect!, panel.scrollerWidget);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        PieceAtHand.PutDown(panel.anchorDecorEditWidget!, panel.anchorDecorEditRect!, panel.scrollerWidget);
        (panel.EditWidget, panel.EditRect) = (null, null);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, bool isDisplay) => panel.GameObject.SetActive(isDisplay);

    /// <summary>
    /// Only marks the list as out of date and rebuilds nothing here, so a burst of changes costs no
    /// more than setting a flag.
    /// </summary>
    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorOwnedCountChangedData data) => panel.IsDecorDirty = true;

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorUsedCountChangedData data) => panel.IsDecorDirty = true;

    public static void OnModelEventHousePetUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHousePetUsedCountChangedData data) => panel.IsDecorDirty = true;

    /// <summary>What has just come out of the box is at hand to be put in its place.</summary>
    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorInstanceCreatedData data)
    {
        panel.IsDecorDirty = true;
        // An edit starts only for the player's own pieces of these three types. An unknown
        // template gives null, which matches none of them, so nothing is picked up.
        if (data.isPlayerOwned && HouseDecorTemplate.GetById(data.templateId)?.decorType is HouseDecorType.FloorItem or HouseDecorType.WallItem or HouseDecorType.Accessories)
            panel.RequestEditStart(data.instanceId);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorInstanceRemovedData data)
    {
        panel.IsDecorDirty = true;
        // Removing the piece in hand must end its edit. With no edit running the left side is
        // null, which equals no id.
        if (panel.EditWidget?.InstanceId == data.instanceId)
            panel.RequestEditEnd();
    }

    /// <summary>
    /// An open buy offer is refreshed when resources change, as what the player can pay for may
    /// have changed with them.
    /// </summary>
    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventResourceUpdatedData data) => panel.BuyWidget?.Refresh();

    public static void OnModelEventHouseDecorCatalogUnlocked(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorCatalogUnlockedData data) => panel.IsDecorDirty = true;

    /// <summary>
    /// Only colours the button; the refusal itself is in OnSubmitButtonClick. A missing challenge
    /// or room counts as not ready.
    /// </summary>
    private static void ShowReady(HouseGame game, UIChallengeDesignView panel)
    {
        bool isReady = panel.ChallengeDef is { } def && game.houseManager.GetHouse(HouseType.Event) is { } room && RoomJudge.IsReady(room, def);
        panel.submitButton!.GetComponent<Image>()!.Effect = isReady ? Effect.None : Effect.Grayscale;
    }

    /// <summary>
    /// Taking a piece out also counts as having seen it. The start position depends on the decor
    /// type, so the id must belong to a known template.
    /// </summary>
    private static void TakeOut(HouseGame game, HouseGameView gameView, string decorId)
    {
        game.SetHouseDecorSeen(decorId, isSeen: true);
        gameView.ViewEventHouseDecorInstanceCreateRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorInstanceCreateRequestedData(
            HouseType.Event, decorId, RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One));
    }

    private static void Offer(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, string decorId)
    {
        panel.BuyWidget = panel.anchorDecorBuyWidget!.AddOrGetChild<UIHouseDecorBuyWidget>();
        panel.BuyWidget?.Initialize(game, gameView, decorId);
        panel.BuyWidget?.onCloseRequested = Close;
        // The offer is closed before the unlock is requested, so the events that follow find
        // BuyWidget already null and don't refresh it.
        panel.BuyWidget?.onBuyRequested = id =>
        {
            Close();
            gameView.ViewEventHouseDecorCatalogUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorCatalogUnlockRequestedData(id));
        };

        void Close()
        {
            panel.anchorDecorBuyWidget.Unload();
            panel.BuyWidget = null;
        }
    }
}

/// <summary>First what is in the box, what fits the task before the rest; then what could be bought for it.</summary>
public static class UIChallengeDecorScrollerExt
{
    /// <summary>
    /// Two markers without data, told apart by reference alone. They must stay single shared
    /// instances, or the comparison in GetCellPrefab would fail.
    /// </summary>
    private static readonly object boxOfTheDay = new(), nothing = new();

    /// <summary>
    /// Wraps the id of a piece that can be bought. Owned pieces are stored as bare strings, and
    /// this difference in type selects the price cell and the buying click.
    /// </summary>
    private sealed record ForSale(string DecorId);

    /// <summary>
    /// Term is a localization key, looked up when the cell is filled.
    /// </summary>
    private sealed record Header(string Term);

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, bool isDelayLoad)
    {
        // The filter is created once and survives later initializations, so the player's choice
        // isn't lost. Without a house nothing is built, and a later call can try again.
        if (list.FilterView != null || game.houseManager.GetHouse(list.HouseType) is not { } house)
            return;
        list.FilterView = list.anchorFilterView?.AddOrGetChild<UIHouseDecorFilterView>();
        list.FilterView?.Initialize(game, gameView, house, DecorFilter.All);
        list.FilterView?.onFilterChanged = () => list.InitializeGrid(isKeepPosition: false);
    }

    /// <summary>What fits the task, the rest of the box, pets, and what could be bought for it.</summary>
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list)
    {
        HouseDecorTags style = list.ChallengeDef?.GetRequiredTagType() ?? HouseDecorTags.None;
        // Comparing with false lets null through: without a filter view everything is shown.
        bool IsShown(HouseDecorTemplate piece) => list.FilterView?.IsInFilter(piece.templateId) != false;
        // Held in an array because it is gone through twice below, once for each half of the
        // split.
        HouseDecorTemplate[] owned = [.. StaticData.Get<HouseDecorTemplateModel>().All.Where(d => Stock.Free(game, d.templateId, HouseType.Event) > 0 && IsShown(d))];
        list.CellDatas.Clear();
        if (!DayBox.IsKept(game) && list.FilterView?.IsLootboxInFilter("") != false)
            list.CellDatas.Add(boxOfTheDay);
        // The bit test splits the owned pieces in two. With a style of 4, a piece tagged 6 gives 6
        // & 4 = 4 and goes here, while one tagged 3 gives 0 and goes to the group below.
        Add(game, list, "HouseDecorTag/" + style, isCompareCost: false, owned.Where(d => (d.decorTag & style) != 0), static id => id);
        Add(game, list, "House/AllKinds", isCompareCost: false, owned.Where(d => (d.decorTag & style) == 0), static id => id);
        // Pets already placed in the event room are left out, so each one listed can still be put
        // in.
        Pet[] pets = [.. game.petManager.pets.Where(p => game.houseManager.GetPetUsedCount(p.templateId, HouseCategory.Event) == 0 && list.FilterView?.IsPetInFilter(p.templateId) != false)];
        if (pets.Length > 0)
            list.CellDatas.AddRange([new Header("HouseDecorSubType/Pets"), .. pets]);
        // Offers only pieces that fit the style and of which the player owns none. A piece that is
        // owned but in use appears neither here nor above.
        Add(game, list, "House/Buy", isCompareCost: true, RoomJudge.Catalogue.Where(d => (d.decorTag & style) != 0 && game.houseManager.GetHouseDecorOwnedCount(d.templateId) == 0 && IsShown(d)), static id => new ForSale(id));
        // Keeps the grid from being empty: the marker gets the empty prefab, for instance when the
        // filter lets nothing through.
        if (list.CellDatas.Count == 0)
            list.CellDatas.Add(nothing);
    }

    /// <summary>
    /// Adds a header and its pieces, or nothing at all when the group is empty, so no header stands
    /// alone.
    /// </summary>
    private static void Add(HouseGame game, UIChallengeDecorScroller list, string term, bool isCompareCost, IEnumerable<HouseDecorTemplate> pieces, Func<string, object> make)
    {
        List<string?> ids = [.. pieces.Select(static d => d.templateId)];
        if (ids.Count == 0)
            return;
        // Sorts the list in place, so the ids must be collected before and turned into cells
        // after.
        UIChallengeDecorScroller.SortDecorIds(game, ids, isCompareCost);
        list.CellDatas.AddRange([new Header(term), .. ids.OfType<string>().Select(make)]);
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) => list.InitializeGrid(isKeepPosition: true);

    public static void RefreshAlerts(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) => UIHouseDecorScrollerExt.RefreshCells(list);

    /// <summary>
    /// Refreshes the alerts of the whole list, whichever piece the id names.
    /// </summary>
    public static void RefreshAlert(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, string decorId) => list.RefreshAlerts();

    public static void OnModelEventOwnedPetUpdated(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, ModelEventOwnedPetUpdatedData data) => list.Refresh();

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid) => list.CellDatas.Count;

    /// <summary>
    /// The type of the entry selects the prefab. What is left after the four types is one of the
    /// two markers, told apart by reference.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, int dataIndex) => list.CellDatas[dataIndex] switch
    {
        string => list.decorCellPrefab,
        ForSale => list.decorCellWithCostPrefab,
        Pet => list.petCellPrefab,
        Header => list.headerPrefab,
        var other => other == boxOfTheDay ? list.gachaCellPrefab : list.emptyPrefab,
    };

    public static void UpdateChildCell(
        HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // An index outside the data gives null, which matches none of the cases that need an
        // entry, so such a cell is left as it is.
        switch (cell, ArrayUtil.IsValidIndex(dataIndex, list.CellDatas.Count) ? list.CellDatas[dataIndex] : null)
        {
            case (UIChallengeGachaCell box, _): box.Initialize(game, gameView); break;
            case (_, Header header): cell.GameObject.GetComponentInChildren<Label>()?.Text = CommonUtil.LString(header.Term); break;
            case (UIHousePetCell pet, Pet owned):
                pet.Initialize(game, gameView, HouseCategory.Event, owned.templateId);
                pet.onClick = list.onPetClick;
                break;
            // Pieces for sale and owned ones share a cell class, so the entry decides what a click
            // does. Setting onClick with each filling keeps a cell that held the other kind from
            // buying where it should take out.
            case (UIHouseDecorCell piece, ForSale sale):
                piece.Initialize(game, gameView, HouseCategory.Event, sale.DecorId);
                piece.onClick = list.onBuyDecorClick;
                break;
            case (UIHouseDecorCell piece, string id):
                piece.Initialize(game, gameView, HouseCategory.Event, id);
                piece.onClick = list.onDecorClick;
                break;
        }
    }
}
