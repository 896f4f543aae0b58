using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Lets the player drag pets, the player's own two bears, and furniture with everything on it. During the drag only the sprite moves; at
/// its end, the house decides where the object stands, and on what.
/// </summary>
internal static class ObjectDrag
{
    private const float FallSec = 0.3f;

    internal static void Join(HouseView view, HouseDecorContainer piece)
    {
        piece.EventClicked.AddListener(() => view.onObjectClicked?.Invoke(piece.InstanceId));
        Join(view, piece, piece.decorView, piece.EventBeginDrag, piece.EventDrag, piece.EventEndDrag);
    }

    internal static void Join(HouseView view, UnitView unit)
    {
        // A tap selects a pet. Bears keep the default action instead: they say a line.
        if (unit.HouseUnit is { isCanRemove: true } placed)
            unit.ViewEventUnitClicked = _ => view.onObjectClicked?.Invoke(placed.instanceId);
        Join(view, unit, unit.UnitSprite, unit.EventBeginDrag, unit.EventDrag, unit.EventEndDrag);
    }

    private static void Join(HouseView view, IHouseObjectView thing, TouchableSprite? look, Signal<PointerEvent> begin,
        Signal<PointerEvent> move, Signal<PointerEvent> end)
    {
        IHouseObjectView taken = thing;
        // Bears who don't belong to the player can't be dragged. A drag that starts on one moves the selected object instead, if that is
        // under the pointer, too.
        look?.selectableObj?.IsCarrying = () => (Subject(thing) ?? Subject(view.EditingObj)) != null;
        begin.AddListener(e =>
        {
            taken = InHandAt(view, e) ?? thing;
            if (view.EditingObj != taken && Subject(taken) is { } subject)
                view.onObjectClicked?.Invoke(subject.instanceId);
            view.EditingObjOffsetFromPointer = Flat(((Component)taken).Transform.Position - e.PressWorldPosition);
        });
        move.AddListener(e =>
        {
            if (view.EditingObj == taken && Subject(taken) is { isHeldStill: false })
                Move(view, taken, Flat(view.WorldToRoomPosition(e.WorldPosition + new Vector3(view.EditingObjOffsetFromPointer, 0))));
        });
        end.AddListener(_ =>
        {
            if (view.EditingObj == taken)
                PutDown(view);
        });
    }

    /// <summary>Returns the selected piece if the press hit its sprite, even if something else covers it there; otherwise null.</summary>
    private static IHouseObjectView? InHandAt(HouseView view, PointerEvent e) =>
        view.EditingObj is { } inHand && Subject(inHand) is { isHeldStill: false }
            && LookOf(inHand)?.selectableObj?.GetCollider()?.Contains(e.PressWorldPosition) == true ? inHand : null;

    private static TouchableSprite? LookOf(IHouseObjectView thing) =>
        thing is UnitView unit ? unit.UnitSprite : (thing as HouseDecorContainer)?.decorView;

    internal static HouseObject? Subject(IHouseObjectView? thing) =>
        thing switch { HouseDecorContainer piece => piece.HouseDecor, UnitView unit => unit.HouseUnit, _ => null };

    internal static bool IsInHand(HouseView view, IHouseObjectView thing) => view.IsEditingObjMoved && view.EditingObj == thing;

    /// <summary>Moves the selected piece by one step of the arrow buttons.</summary>
    internal static void Nudge(HouseView view, Vector2 step)
    {
        if (view.EditingObj is not Component thing)
            return;
        Move(view, view.EditingObj, Flat(view.WorldToRoomPosition(thing.Transform.Position)) + step);
        PutDown(view);
    }

    /// <summary>Ends a drag, including one that is interrupted because the player leaves the room.</summary>
    internal static void PutDown(HouseView view)
    {
        if (view.EditingObj is not { } thing || !view.IsEditingObjMoved || view.GameView is not { } gameView)
            return;
        view.IsEditingObjMoved = false;
        Transform place = ((Component)thing).Transform;
        float letGoAt = place.Position.Y;
        Vector2 pos = Flat(view.WorldToRoomPosition(place.Position));
        if (thing is UnitView unit)
            gameView.ViewEventHouseUnitMoveRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseUnitMoveRequestedData(view.HouseType, unit.InstanceId, pos, unit.IsFacingRight));
        else
            gameView.ViewEventHouseDecorInstanceMoveRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorInstanceMoveRequestedData(view.HouseType, thing.GetInstanceId(), pos));
        Drop(thing, letGoAt - place.Position.Y);
    }

    private static void Move(HouseView view, IHouseObjectView thing, Vector2 wanted)
    {
        Transform place = ((Component)thing).Transform;
        if (!view.IsEditingObjMoved)
            Furniture.TakeOff(view, place);
        view.IsEditingObjMoved = true;
        place.Position = view.RoomToWorldPosition(new Vector3(RoomSpace.KeepInside(Subject(thing)!, wanted), 0));
        RoomOrder.Sort(view);
    }

    /// <summary>Animates the sprite's fall. The object itself is already at its new place.</summary>
    private static void Drop(IHouseObjectView thing, float height)
    {
        if (height > 0.1f && LookOf(thing)?.Transform is { } look)
            Tween.Run(look, FallSec, Ease.OutBounce, t => look.LocalPosition = new Vector3(0, height * (1 - t), 0));
    }

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
