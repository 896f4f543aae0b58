/*
 * Connects the furnishing panel of the player's own rooms to the game. Clicks in the scroller
 * don't change the house here: they send requests through gameView's view events, while model
 * events bring the panel up to date. FillBox binds these clicks and fills the scroller, both when
 * the panel is shown and after a room change. Changed counts only set IsScrollerDirty, which
 * OnUpdate later turns into a rebuild. EditWidget and EditRect are set as a pair when editing
 * starts and cleared as a pair when it ends.
 */
using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel for the player's own rooms, in which decor is taken from the stock, placed, and put back.</summary>
public static class UIHouseOursViewExt
{
    /// <summary>
    /// Each fade and the wait after it share this length, so a full change of rooms takes about
    /// 0.44 seconds.
    /// </summary>
    private const float CurtainSec = 0.22f;

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseOursView panel)
    {
        panel.roomSelectView!.Initialize(game, gameView);
        panel.roomSelectView.onRoomSelected = panel.RequestHouseIndexChange;
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIHouseOursView panel)
    {
        panel.roomSelectView!.Unload();
        panel.scroller!.Unload();
        panel.anchorEditWidget!.Unload();
        panel.anchorEditRect!.Unload();
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, bool isDisplay)
    {
        panel.GameObject.SetActive(isDisplay);
        // Without cell data the loop runs zero times, and cells that aren't strings are skipped.
        if (!isDisplay)
        {
            // When the panel closes, all pieces in the stock count as seen.
            foreach (string piece in panel.scroller!.CellDatas?.OfType<string>() ?? [])
                game.SetHouseDecorSeen(piece, isSeen: true);
            return;
        }
        panel.roomSelectView!.Initialize(game, gameView);
        FillBox(game, gameView, panel, isDelayed: true);
    }

    /// <summary>Covers the room with a curtain while the next one takes its place.</summary>
    public static IEnumerator OnHouseIndexChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, int oldIndex, int newIndex,
        Action onChange)
    {
        // If there is no curtain, the room changes at once, with no fade and no wait.
        CanvasGroup? curtain = panel.anchorRoomTransition!.AddOrGetChild<CanvasGroup>();
        if (curtain != null)
        {
            curtain.Alpha = 0;
            Tween.Fade(curtain, 1, CurtainSec);
            yield return Wait.Seconds(CurtainSec);
        }
        // Has to run after the wait, when the curtain covers the room, and before FillBox, which
        // asks gameView for the current room.
        onChange();
        panel.roomSelectView!.Initialize(game, gameView);
        FillBox(game, gameView, panel, isDelayed: false);
        if (curtain == null)
            yield break;
        Tween.Fade(curtain, 0, CurtainSec);
        yield return Wait.Seconds(CurtainSec);
        panel.anchorRoomTransition.Unload();
    }

    /// <summary>
    /// The handlers for removed pieces and departed units compare their IDs with EditWidget, so it
    /// must be set for as long as something is selected.
    /// </summary>
    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIHouseOursView panel, long instanceId) =>
        (panel.EditWidget, panel.EditRect) = SelectedObject.Take(panel, gameView.GetHouseType(), instanceId, panel.anchorEditWidget!,
            panel.anchorEditRect!, panel.scrollerWidget);

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseOursView panel)
    {
        SelectedObject.PutDown(panel.anchorEditWidget!, panel.anchorEditRect!, panel.scrollerWidget);
        (panel.EditWidget, panel.EditRect) = (null, null);
    }

    public static void OnUpdate(HouseGame game, HouseGameView gameView, UIHouseOursView panel, float deltaTime)
    {
        // The flag stays set while the scroller is hidden, so no change is lost. Several changes
        // before the next update, such as an owned and a used count, cost only one rebuild, which
        // keeps the scroll position.
        if (panel.IsScrollerDirty && panel.scrollerWidget is { IsDisplayed: true })
        {
            panel.IsScrollerDirty = false;
            panel.scroller!.InitializeGrid(isKeepPosition: true);
        }
    }

    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHouseDecorOwnedCountChangedData data) => panel.IsScrollerDirty = true;

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHouseDecorUsedCountChangedData data) => panel.IsScrollerDirty = true;

    /// <summary>Selects the piece that the player has just taken from the stock, so that it can be moved at once.</summary>
    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHouseDecorInstanceCreatedData data)
    {
        // The type pattern covers all three kinds, so isPlayerOwned is required for each of them.
        // Floorings, wallpapers and IDs without a template don't start an edit.
        if (data.isPlayerOwned && HouseDecorTemplate.GetById(data.templateId)?.decorType is HouseDecorType.FloorItem
            or HouseDecorType.WallItem or HouseDecorType.Accessories)
            panel.RequestEditStart(data.instanceId);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHouseDecorInstanceRemovedData data)
    {
        // With nothing selected the left side is null, which equals no ID, so the edit isn't ended
        // needlessly.
        if (panel.EditWidget?.InstanceId == data.instanceId)
            panel.RequestEditEnd();
    }

    public static void OnModelEventHouseItemFlipped(HouseGame game, HouseGameView gameView, UIHouseOursView panel, HouseType houseType,
        long instanceId) => SelectedObject.Surround(gameView, houseType, panel.EditRect);

    public static void OnModelEventHouseDecorSeenUpdated(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHouseDecorSeenUpdatedData data) =>
        panel.scroller!.RefreshAlert(data.houseDecorTemplateId);

    public static void OnModelEventHousePetUsedCountChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        ModelEventHousePetUsedCountChangedData data) => panel.IsScrollerDirty = true;

    public static void OnHouseModelEventUnitExited(HouseGame game, HouseGameView gameView, UIHouseOursView panel,
        HouseModelEventUnitExitedData data)
    {
        if (panel.EditWidget?.InstanceId == data.houseUnitInstanceId)
            panel.RequestEditEnd();
    }

    /// <summary>
    /// Assigns the click handlers instead of adding them, so repeated calls don't stack up
    /// requests. The handlers ask for the house type at the time of the click, whereas the list is
    /// filled for the room that is current now.
    /// </summary>
    private static void FillBox(HouseGame game, HouseGameView gameView, UIHouseOursView panel, bool isDelayed)
    {
        HouseType room = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        panel.scroller!.onDecorClick = id => TakeOut(game, gameView, id);
        panel.scroller.onPetClick = id => gameView.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(gameView.GetHouseType(), id,
                RoomSpace.Start(HouseDecorType.FloorItem), Vector2.One));
        panel.scroller.Initialize(game, gameView, room, isDelayed, isKeepPosition: false);
    }

    /// <summary>
    /// The free count is read before the request goes out, so it still includes the piece being
    /// taken: 1 means that this is the last one, while at 3 the piece stays unseen.
    /// </summary>
    private static void TakeOut(HouseGame game, HouseGameView gameView, string decorId)
    {
        // New pieces are first in the list. If there are several of a kind, it stays there until the last one is taken.
        if (Stock.Free(game, decorId, gameView.GetHouseType()) <= 1)
            game.SetHouseDecorSeen(decorId, isSeen: true);
        // The scale of one means not mirrored, as Furniture reads a negative X as flipped. The
        // decor type decides the starting place, so the ID must have a template.
        gameView.ViewEventHouseDecorInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorInstanceCreateRequestedData(
            gameView.GetHouseType(), decorId, RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One));
    }
}
