/*
 * Drags and nudges the units of a room. Join connects a unit's pointer events to Begin, Move and
 * End; the last two act only while the unit is the view's EditingObj. Place changes just what is
 * seen, and Tell then requests the move from the game, once at the end of a drag or after each
 * nudge.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Whoever lives in a room is moved like its furniture: pets, and the player's own two bears. They don't mind.</summary>
internal static class PetMoving
{
    /// <summary>How much of the room a pet takes up, and a bear.</summary>
    private static readonly Vector2 petSize = new(0.78f, 0.56f), bearSize = new(0.72f, 1.1f);

    internal static Vector2 SizeOf(UnitView unit) => unit.Unit?.Template is PetUnitTemplate ? petSize : bearSize;

    /// <summary>
    /// Takes the id of the HouseUnit, not the key under which HouseObjects stores the view, so it
    /// has to search the values.
    /// </summary>
    internal static UnitView? Find(HouseView view, long placedId) => view.HouseObjects.Values.OfType<UnitView>().FirstOrDefault(u => u.HouseUnit?.instanceId == placedId);

    internal static void Join(HouseView view, UnitView unit)
    {
        if (unit.HouseUnit is not { } placed)
            return;
        // A bear that is tapped has something to say.
        if (placed.isCanRemove)
            unit.ViewEventUnitClicked = _ => view.onObjectClicked?.Invoke(placed.instanceId);
        unit.EventBeginDrag.AddListener(e => Begin(view, unit, placed, e));
        unit.EventDrag.AddListener(e => Move(view, unit, placed, e));
        unit.EventEndDrag.AddListener(_ => End(view, unit));
    }

    internal static void Nudge(HouseView view, UnitView unit, Vector2 step)
    {
        Place(view, unit, Flat(view.WorldToRoomPosition(unit.Transform.Position)) + step);
        Tell(view, unit);
    }

    private static void Begin(HouseView view, UnitView unit, HouseUnit placed, PointerEvent e)
    {
        // Selects the unit first, since Move and End ignore one that isn't EditingObj.
        if (view.EditingObj != unit)
            view.onObjectClicked?.Invoke(placed.instanceId);
        view.EditingObjOffsetFromPointer = Flat(unit.Transform.Position - e.WorldPosition);
    }

    private static void Move(HouseView view, UnitView unit, HouseUnit placed, PointerEvent e)
    {
        if (view.EditingObj != unit || placed.isHeldStill)
            return;
        Place(view, unit, Flat(view.WorldToRoomPosition(e.WorldPosition + new Vector3(view.EditingObjOffsetFromPointer, 0))));
        view.IsEditingObjMoved = true;
    }

    private static void End(HouseView view, UnitView unit)
    {
        // A press that never moved the unit sends no request.
        if (view.EditingObj != unit || !view.IsEditingObjMoved)
            return;
        view.IsEditingObjMoved = false;
        Tell(view, unit);
    }

    private static void Place(HouseView view, UnitView unit, Vector2 wanted)
    {
        // Units are held to the floor, about -3.16 to -2.16 in height and 0.14 to 3.71 across: a
        // wanted (0, -1) ends at (0.14, -2.16).
        unit.Transform.Position = view.RoomToWorldPosition(new Vector3(RoomSpace.Clamp(HouseDecorType.FloorItem, wanted), 0));
        // What is lower on the screen is drawn later, so each step needs a new sort.
        RoomOrder.Sort(view);
    }

    private static void Tell(HouseView view, UnitView unit) => view.GameView!.ViewEventHouseUnitMoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseUnitMoveRequestedData(
        view.HouseType, unit.InstanceId, Flat(view.WorldToRoomPosition(unit.Transform.Position)), unit.IsFacingRight));

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
