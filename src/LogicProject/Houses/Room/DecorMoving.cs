/*
 * Turns pointer events on a piece of decor into movement in the room. Join attaches the handlers;
 * Begin selects the piece and notes the grip, Move shifts only the view, and End sends the final
 * place as a request. Nudge does the same in a single step. The view's EditingObj decides which
 * piece may move.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Takes a piece by the finger: it stays in the room, finds its place behind or before the others while it moves, and takes along what stands on it.</summary>
internal static class DecorMoving
{
    internal static void Join(HouseView view, HouseDecorContainer piece)
    {
        TouchableSprite look = piece.decorView!;
        look.EventClicked.AddListener(() => view.onObjectClicked?.Invoke(piece.InstanceId));
        look.EventBeginDrag.AddListener(e => Begin(view, piece, e));
        look.EventDrag.AddListener(e => Move(view, piece, e));
        look.EventEndDrag.AddListener(_ => End(view, piece));
    }

    private static void Begin(HouseView view, HouseDecorContainer piece, PointerEvent e)
    {
        // Only asks for the selection; Move ignores the piece until it has become EditingObj.
        if (view.EditingObj != piece)
            view.onObjectClicked?.Invoke(piece.InstanceId);
        // Keeps the piece from jumping to the finger: held at x 4 with its center at 5, the offset
        // is 1, so a pointer at 6 puts it at 7.
        view.EditingObjOffsetFromPointer = Flat(piece.Transform.Position - e.WorldPosition);
    }

    private static void Move(HouseView view, HouseDecorContainer piece, PointerEvent e)
    {
        if (view.EditingObj != piece || piece.HouseDecor is { isHeldStill: true })
            return;
        Vector2 wanted = Flat(view.WorldToRoomPosition(e.WorldPosition + new Vector3(view.EditingObjOffsetFromPointer, 0)));
        piece.Transform.Position = view.RoomToWorldPosition(new Vector3(KeepInside(piece, wanted), 0));
        view.IsEditingObjMoved = true;
        RoomOrder.Sort(view);
    }

    private static void End(HouseView view, HouseDecorContainer piece)
    {
        // A drag that never moved the piece sends no request.
        if (view.EditingObj != piece || !view.IsEditingObjMoved)
            return;
        view.IsEditingObjMoved = false;
        Tell(view, piece);
    }

    internal static void Nudge(HouseView view, HouseDecorContainer piece, Vector2 step)
    {
        piece.Transform.Position = view.RoomToWorldPosition(new Vector3(KeepInside(piece, Flat(view.WorldToRoomPosition(piece.Transform.Position)) + step), 0));
        RoomOrder.Sort(view);
        Tell(view, piece);
    }

    /// <summary>What stands on it moves as well.</summary>
    private static void Tell(HouseView view, HouseDecorContainer piece)
    {
        // Each piece on it needs its own request with its new place. The loop uses a copy because
        // handling a request may change Children.
        Ask(view, piece);
        foreach (HouseDecorChild child in piece.Children.ToArray())
            if (child.houseObj is HouseDecorContainer onIt)
                Ask(view, onIt);
    }

    /// <summary>
    /// A piece without a template is kept within the limits for floor items.
    /// </summary>
    private static Vector2 KeepInside(HouseDecorContainer piece, Vector2 place) =>
        RoomSpace.KeepInside(HouseDecorTemplate.GetById(piece.DecorId)?.decorType ?? HouseDecorType.FloorItem, place, piece.WorldSize.X);

    private static void Ask(HouseView view, HouseDecorContainer piece) => view.GameView!.ViewEventHouseDecorInstanceMoveRequested?.Invoke(
        EventDataPool.instance.GetViewEventHouseDecorInstanceMoveRequestedData(view.HouseType, piece.InstanceId, Flat(view.WorldToRoomPosition(piece.Transform.Position))));

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
