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
        panel.scroller!.onDecorClick = id => TakeOut(game, gameView, id);
        panel.scroller.onBuyDecorClick = id => Offer(game, gameView, panel, id);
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

    public static void RefreshDecors(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        panel.scroller!.InitializeGrid(isKeepPosition: true);
        panel.challengeInfo?.Refresh();
        ShowReady(game, panel);
    }

    public static void OnSubmitButtonClick(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        if (panel.ChallengeDef is not { } def || game.houseManager.GetHouse(HouseType.Event) is not { } room)
            return;
        if (!RoomJudge.IsReady(room, def))
        {
            Panel.Say("Challenge/NotYet");
            return;
        }
        panel.RequestEditEnd();
        if (panel.submitPanel is { ActiveSelf: false } look)
        {
            look.SetActive(true);
            panel.submitRender?.Render(game, gameView, room.houseTemplateId, isShowUnit: true, room);
            return;
        }
        string picture = panel.submitRender?.RenderToBase64() ?? "";
        panel.CloseSubmitPanel();
        Panel.Open<UIChallengeSubmitCeremony>("challenge/handed_in", ceremony => ceremony.Initialize(
            game, gameView, HouseChallengeEventDef.GetCurActive()!, def, room, CommonUtil.LString("Challenge/HandedInText"), def.rewardSubmit));
        gameView.ViewEventHouseChallengeSubmitRequested?.Invoke(EventDataPool.instance.GetViewEventHouseChallengeSubmitRequestedData(def.GetChallengeHouseId(), picture));
    }

    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, long instanceId) =>
        (panel.EditWidget, panel.EditRect) = PieceAtHand.Take(panel, HouseType.Event, instanceId, panel.anchorDecorEditWidget!, panel.anchorDecorEditRect!, panel.scrollerWidget);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel)
    {
        PieceAtHand.PutDown(panel.anchorDecorEditWidget!, panel.anchorDecorEditRect!, panel.scrollerWidget);
        (panel.EditWidget, panel.EditRect) = (null, null);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, bool isDisplay) => panel.GameObject.SetActive(isDisplay);

    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorOwnedCountChangedData data) => panel.IsDecorDirty = true;

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorUsedCountChangedData data) => panel.IsDecorDirty = true;

    /// <summary>What has just come out of the box is at hand to be put in its place.</summary>
    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorInstanceCreatedData data)
    {
        panel.IsDecorDirty = true;
        if (data.isPlayerOwned && HouseDecorTemplate.GetById(data.templateId)?.decorType is HouseDecorType.FloorItem or HouseDecorType.WallItem or HouseDecorType.Accessories)
            panel.RequestEditStart(data.instanceId);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorInstanceRemovedData data)
    {
        panel.IsDecorDirty = true;
        if (panel.EditWidget?.InstanceId == data.instanceId)
            panel.RequestEditEnd();
    }

    public static void OnModelEventHouseDecorInstanceMoved(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorInstanceMovedData data) { }

    public static void OnModelEventHouseDecorPreviewCreated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorPreviewCreatedData data) { }

    public static void OnModelEventHouseDecorPreviewRemoved(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorPreviewRemovedData data) { }

    public static void OnModelEventHouseChanged(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseChangedData data) { }

    public static void OnHouseModelEventUnitEntered(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, HouseModelEventUnitEnteredData data) { }

    public static void OnHouseModelEventUnitExited(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, HouseModelEventUnitExitedData data) { }

    public static void OnModelEventAuxChallengeHouseUpdated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventAuxChallengeHouseUpdatedData data) { }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventResourceUpdatedData data) => panel.BuyWidget?.Refresh();

    public static void OnModelEventHouseDecorCatalogUnlocked(HouseGame game, HouseGameView gameView, UIChallengeDesignView panel, ModelEventHouseDecorCatalogUnlockedData data) => panel.IsDecorDirty = true;

    private static void ShowReady(HouseGame game, UIChallengeDesignView panel)
    {
        bool isReady = panel.ChallengeDef is { } def && game.houseManager.GetHouse(HouseType.Event) is { } room && RoomJudge.IsReady(room, def);
        panel.submitButton!.GetComponent<Image>()!.Effect = isReady ? Effect.None : Effect.Grayscale;
    }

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
    private static readonly object boxOfTheDay = new();

    private sealed record ForSale(string DecorId);

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, bool isDelayLoad) { }

    public static void OnPostInitialize(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) { }

    public static void InitializeData(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list)
    {
        HouseDecorTags style = list.ChallengeDef?.GetRequiredTagType() ?? HouseDecorTags.None;
        List<string?> owned = [.. StaticData.Get<HouseDecorTemplateModel>().All.Where(d => Stock.Free(game, d.templateId, HouseType.Event) > 0).Select(static d => d.templateId)];
        List<string?> sold = [.. RoomJudge.Catalogue.Where(d => (d.decorTag & style) != 0 && game.houseManager.GetHouseDecorOwnedCount(d.templateId) == 0).Select(static d => d.templateId)];
        UIChallengeDecorScroller.SortDecorIds(game, owned, isCompareCost: false);
        UIChallengeDecorScroller.SortDecorIds(game, sold, isCompareCost: true);
        list.CellDatas.Clear();
        if (!DayBox.IsKept(game))
            list.CellDatas.Add(boxOfTheDay);
        list.CellDatas.AddRange(owned.OfType<string>().OrderBy(id => (HouseDecorTemplate.GetById(id)!.decorTag & style) == 0));
        list.CellDatas.AddRange(sold.OfType<string>().Select(static id => new ForSale(id)));
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) => list.InitializeGrid(isKeepPosition: true);

    public static void RefreshAlerts(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) => UIHouseDecorScrollerExt.RefreshCells(list);

    public static void RefreshAlert(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, string decorId) => list.RefreshAlerts();

    public static void OnModelEventOwnedPetUpdated(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, ModelEventOwnedPetUpdatedData data) => list.Refresh();

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, int dataIndex) =>
        list.CellDatas[dataIndex] == boxOfTheDay ? list.gachaCellPrefab : list.CellDatas[dataIndex] is ForSale ? list.decorCellWithCostPrefab : list.decorCellPrefab;

    public static void UpdateChildCell(
        HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        (cell as UIChallengeGachaCell)?.Initialize(game, gameView);
        if (cell is not UIHouseDecorCell decor || !ArrayUtil.IsValidIndex(dataIndex, list.CellDatas.Count))
            return;
        string id = list.CellDatas[dataIndex] is ForSale sale ? sale.DecorId : (string)list.CellDatas[dataIndex];
        decor.Initialize(game, gameView, HouseCategory.Event, id);
        decor.onClick = list.CellDatas[dataIndex] is ForSale ? list.onBuyDecorClick : list.onDecorClick;
    }
}
