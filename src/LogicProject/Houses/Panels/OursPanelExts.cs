/*
 * Runs the panel in which the player furnishes their own rooms, and the widget with the buttons
 * for the piece being edited. Clicks do not change the house here: they raise view events or call
 * the panel's Request methods, and model events come back to update the panel. A click in the box
 * asks for a new piece, its creation starts the edit, and the edit start creates the widget and
 * the frame around the piece. EditWidget and EditRect are set only during an edit. OnUpdate moves
 * the frame and rebuilds the box when IsScrollerDirty is set.
 */
using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's own rooms: take something out of the box, put it where it looks right, and take it back.</summary>
public static class UIHouseOursViewExt
{
    /// <summary>
    /// CurtainSec is the length of one fade, so a full change of rooms takes twice that, 0.44
    /// seconds. FrameRoom is added once to the whole width and height of the frame, not to each
    /// edge.
    /// </summary>
    private const float CurtainSec = 0.22f, FrameRoom = 34;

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
        // The box is filled anew at each display, so changes made while the panel was hidden show
        // up.
        if (isDisplay)
            FillBox(game, gameView, panel, isDelayed: true);
    }

    public static void OnViewDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, bool isDisplay) { }

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ViewEventHouseDisplayCategoryChangedData data) { }

    /// <summary>A curtain falls, the rooms change places behind it, and it rises again.</summary>
    public static IEnumerator OnHouseIndexChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, int oldIndex, int newIndex, Action onChange)
    {
        // Without a curtain the rooms change at once, with no wait.
        CanvasGroup? curtain = panel.anchorRoomTransition!.AddOrGetChild<CanvasGroup>();
        if (curtain != null)
        {
            curtain.Alpha = 0;
            Tween.Fade(curtain, 1, CurtainSec);
            yield return Wait.Seconds(CurtainSec);
        }
        // The change waits until the curtain is opaque. The selector and the box come after it
        // because both read the current room from gameView and would otherwise show the old one.
        onChange();
        panel.roomSelectView!.Initialize(game, gameView);
        FillBox(game, gameView, panel, isDelayed: false);
        if (curtain == null)
            yield break;
        Tween.Fade(curtain, 0, CurtainSec);
        yield return Wait.Seconds(CurtainSec);
        panel.anchorRoomTransition.Unload();
    }

    public static void OnHouseDecorEditStart(HouseGame game, HouseGameView gameView, UIHouseOursView panel, long instanceId)
    {
        panel.EditRect = panel.anchorEditRect!.AddOrGetChild<UIHouseDecorEditRect>();
        panel.EditWidget = panel.anchorEditWidget!.AddOrGetChild<UIHouseDecorEditWidget>();
        panel.EditWidget?.Initialize(game, gameView, gameView.GetHouseType(), instanceId);
        panel.EditWidget?.onDone = _ => panel.RequestEditEnd();
        // Places the frame at once, so it doesn't wait for the next OnUpdate to reach the piece.
        PlaceFrame(gameView, panel.EditRect);
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseOursView panel)
    {
        panel.anchorEditWidget!.Unload();
        panel.anchorEditRect!.Unload();
        (panel.EditWidget, panel.EditRect) = (null, null);
    }

    public static void OnUpdate(HouseGame game, HouseGameView gameView, UIHouseOursView panel, float deltaTime)
    {
        // The piece can move during an edit, so the frame is placed again on each update.
        if (panel.EditRect != null)
            PlaceFrame(gameView, panel.EditRect);
        // Events only set the flag, so several in one frame cost a single rebuild of the grid. It
        // is cleared before the rebuild, so that a change reported meanwhile is kept for the next
        // update.
        if (panel.IsScrollerDirty)
        {
            panel.IsScrollerDirty = false;
            panel.scroller!.InitializeGrid(isKeepPosition: true);
        }
    }

    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorOwnedCountChangedData data) => panel.IsScrollerDirty = true;

    public static void OnModelEventHouseDecorUsedCountChanged(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorUsedCountChangedData data) => panel.IsScrollerDirty = true;

    /// <summary>What has just come out of the box is at hand to be put in its place.</summary>
    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorInstanceCreatedData data)
    {
        // Only these types start an edit. A piece of another type, one that isn't the player's or
        // one with an unknown template is left alone.
        if (data.isPlayerOwned && HouseDecorTemplate.GetById(data.templateId)?.decorType is HouseDecorType.FloorItem or HouseDecorType.WallItem or HouseDecorType.Accessories)
            panel.RequestEditStart(data.instanceId);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorInstanceRemovedData data)
    {
        // Only the removal of the piece being edited ends the edit. Without a widget the left side
        // is null, which equals no id.
        if (panel.EditWidget?.InstanceId == data.instanceId)
            panel.RequestEditEnd();
    }

    public static void OnModelEventHouseDecorInstanceMoved(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorInstanceMovedData data) { }

    public static void OnModelEventHouseItemFlipped(HouseGame game, HouseGameView gameView, UIHouseOursView panel, HouseType houseType, long instanceId) { }

    public static void OnModelEventHouseDecorSeenUpdated(HouseGame game, HouseGameView gameView, UIHouseOursView panel, ModelEventHouseDecorSeenUpdatedData data) =>
        panel.scroller!.RefreshAlert(data.houseDecorTemplateId);

    public static void OnHouseModelEventUnitEntered(HouseGame game, HouseGameView gameView, UIHouseOursView panel, HouseModelEventUnitEnteredData data) => panel.IsScrollerDirty = true;

    public static void OnHouseModelEventUnitExited(HouseGame game, HouseGameView gameView, UIHouseOursView panel, HouseModelEventUnitExitedData data)
    {
        // The box shows which pets are in use, so it has to be rebuilt when one leaves, whether or
        // not that pet is being edited.
        panel.IsScrollerDirty = true;
        if (panel.EditWidget?.InstanceId == data.houseUnitInstanceId)
            panel.RequestEditEnd();
    }

    /// <summary>
    /// Needs the current room to be set already. The click handlers are assigned again at each fill
    /// and hold the game and view passed in here.
    /// </summary>
    private static void FillBox(HouseGame game, HouseGameView gameView, UIHouseOursView panel, bool isDelayed)
    {
        HouseType room = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        panel.scroller!.onDecorClick = id => TakeOut(game, gameView, id);
        // A pet has no decor type of its own, so it starts where a floor item would.
        panel.scroller.onPetClick = id => gameView.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(gameView.GetHouseType(), id, RoomSpace.Start(HouseDecorType.FloorItem), Vector2.One));
        panel.scroller.Initialize(game, gameView, room, isDelayed, isKeepPosition: false);
    }

    private static void TakeOut(HouseGame game, HouseGameView gameView, string decorId)
    {
        // Taking a piece out counts as having seen it, even if the request that follows creates
        // nothing.
        game.SetHouseDecorSeen(decorId, isSeen: true);
        gameView.ViewEventHouseDecorInstanceCreateRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorInstanceCreateRequestedData(
            gameView.GetHouseType(), decorId, RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One));
    }

    /// <summary>The screen's canvas lies in the same world as the room: the frame goes where the piece is.</summary>
    internal static void PlaceFrame(HouseGameView gameView, UIHouseDecorEditRect? rect)
    {
        // When nothing is being edited, or the house has no view, the frame stays as it was.
        IHouseObjectView? thing = gameView.GetHouseView?.Invoke(gameView.GetHouseType())?.EditingObj;
        if (thing is UnitView pet && rect?.editRect is { } around)
        {
            // The frame is raised above the pet's own position by half the pet's height, less
            // 0.06.
            around.Position = pet.Transform.Position + new Vector3(0, PetMoving.Size.Y / 2 - 0.06f, 0);
            // Sizes are set in the frame's own units, so the world size is divided by its scale:
            // at a scale of 0.01, a pet 2 units wide gets a frame 200 wide. The X scale serves
            // both directions, which relies on the canvas being scaled evenly.
            around.SetSize(PetMoving.Size * (1 / around.LossyScale.X));
        }
        if (thing is not HouseDecorContainer piece || piece.spriteRndr?.Sprite is not { } sprite || rect?.editRect is not { } frame)
            return;
        // The centre of the sprite's area need not be the piece's origin. It is turned into the
        // piece's local units here, and TransformPoint then applies the piece's position, rotation
        // and scale.
        Vector2 middle = sprite.Area.Center / Sprite.UnitsPerWorld;
        frame.Position = piece.Transform.TransformPoint(new Vector3(middle, 0));
        // With 100 sprite units per world unit and a frame scale of 0.01, an area 200 wide gives
        // 200 * (1 / 1) + 34 = 234.
        frame.SetSize(sprite.Area.Size * (1 / (Sprite.UnitsPerWorld * frame.LossyScale.X)) + new Vector2(FrameRoom));
    }
}

/// <summary>What the buttons below the room do with the piece at hand.</summary>
public static class UIHouseDecorEditWidgetExt
{
    /// <summary>
    /// PetOf and PieceOf look things up through the widget's own Game, GameView, HouseType and
    /// InstanceId, not through the arguments, so those have to be set before this runs.
    /// </summary>
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, HouseType houseType, long instanceId)
    {
        widget.decorInfo?.Initialize(game, gameView, instanceId);
        // The toggle only shows the present state here. With the callback, a piece that is already
        // held could get a second HeldStill.
        widget.lockToggle?.Set(PieceOf(widget)?.GetComponent<HeldStill>() != null, sendCallback: false);
        // The id is looked up among the decor first, then among the pets. If neither has it, the
        // button is hidden.
        widget.removeButton?.GameObject.SetActive(((HouseObject?)game.houseManager.FindHouseDecor(instanceId, out _) ?? PetOf(widget))?.isCanRemove ?? false);
        widget.widget?.Display();
        widget.IsInitialized = true;
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) { }

    public static void OnLayerFrontButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) => Shift(game, gameView, widget, 1);

    public static void OnLayerBackButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) => Shift(game, gameView, widget, -1);

    public static void OnRemoveButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget)
    {
        // Pets and decor share these buttons but have separate events, so the kind is found by
        // looking the id up among the pets of the house.
        if (PetOf(widget) != null)
            gameView.ViewEventHouseUnitInstanceRemoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseUnitInstanceRemoveRequestedData(widget.HouseType, widget.InstanceId));
        else
            gameView.ViewEventHouseDecorInstanceRemoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorInstanceRemoveRequestedData(widget.HouseType, widget.InstanceId));
    }

    public static void OnFlipButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget)
    {
        if (PetOf(widget) != null)
            gameView.ViewEventHouseUnitFlipRequested?.Invoke(EventDataPool.instance.GetViewEventHouseUnitFlipRequestedData(widget.HouseType, widget.InstanceId));
        else
            gameView.ViewEventHouseDecorFlipRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorFlipRequestedData(widget.HouseType, widget.InstanceId));
    }

    public static void OnRemoveAllButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) => gameView.ViewEventHouseDecorInstanceRemoveAllRequested?.Invoke(
        EventDataPool.instance.GetViewEventHouseDecorInstanceRemoveAllRequestedData(widget.HouseType));

    /// <summary>
    /// OnHouseDecorEditStart sets onDone to end the edit; without a handler the press does nothing.
    /// </summary>
    public static void OnDoneButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) => widget.onDone?.Invoke(widget.InstanceId);

    public static void OnLockToggleChanged(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, bool isOn)
    {
        // The lock is a component on the piece's object in the view and isn't written to the house
        // data. If the view has no decor piece for this id, there is nothing to hold.
        if (PieceOf(widget) is not { } piece)
            return;
        if (isOn)
            piece.GameObject.AddComponent<HeldStill>();
        else
            GameObject.Destroy(piece.GetComponent<HeldStill>());
    }

    /// <summary>Standing things go a step through the room; what hangs or lies changes places with its neighbour.</summary>
    private static void Shift(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, int step)
    {
        const float stepInRoom = 0.12f;
        // The layer buttons act on decor alone, so they do nothing if the house, the piece or its
        // template can't be found.
        if (game.houseManager.GetHouse(widget.HouseType) is not { } house || house.GetHouseDecor(widget.InstanceId) is not { } decor || HouseDecorTemplate.GetById(decor.templateId) is not { } template)
            return;
        if (template.decorType == HouseDecorType.FloorItem && template.decorSubType != HouseDecorSubType.Rugs)
        {
            // A step to the front lowers the height in the room: from 1.00 it goes to 0.88, and a
            // step back goes to 1.12. Rugs are floor items too but are sorted like the hanging
            // pieces below.
            gameView.ViewEventHouseDecorInstanceMoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorInstanceMoveRequestedData(
                widget.HouseType, widget.InstanceId, decor.pos - new Vector2(0, step * stepInRoom)));
            return;
        }
        // The place is counted among the used pieces of the same type only, so other types don't
        // affect it.
        int place = house.GetUsedHouseDecorsByType(template.decorType)!.IndexOf(decor);
        // Place 2 becomes 3 or 1. A step back from place 0 would give -1, so it is held at 0.
        gameView.ViewEventHouseDecorSortingChangeRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorSortingChangeRequestedData(
            widget.HouseType, widget.InstanceId, TolSortLayerType.Background, Math.Max(0, place + step)));
    }

    /// <summary>
    /// Null means that the id belongs to no pet in this house, which is how the buttons tell a pet
    /// from decor. It is also null while the widget has no Game.
    /// </summary>
    private static HouseUnit? PetOf(UIHouseDecorEditWidget widget) => widget.Game?.houseManager.GetHouse(widget.HouseType)?.GetHouseUnit(widget.InstanceId);

    private static HouseDecorContainer? PieceOf(UIHouseDecorEditWidget widget) => widget.GameView?.GetHouseView?.Invoke(widget.HouseType)?.GetDecorSprite(widget.InstanceId);
}

/// <summary>Marks a piece that no finger moves by mistake.</summary>
public class HeldStill : Component;
