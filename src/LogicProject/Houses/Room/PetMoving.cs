using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Pets that the player has let into a room are moved like its furniture; they don't mind.</summary>
internal static class PetMoving
{
    /// <summary>How much of the room a pet takes up.</summary>
    internal static readonly Vector2 Size = new(0.78f, 0.56f);

    internal static HouseUnit? PlacedAs(HouseView view, UnitView? pet) =>
        view.Game?.houseManager.GetHouse(view.HouseType)?.GetHouseUnitByTemplateId(pet?.Unit?.templateId ?? "") is { isCanRemove: true } placed ? placed : null;

    internal static UnitView? Find(HouseView view, long placedId) => view.HouseObjects.Values.OfType<UnitView>().FirstOrDefault(u => PlacedAs(view, u)?.instanceId == placedId);

    internal static void Join(HouseView view, UnitView pet)
    {
        if (PlacedAs(view, pet) is not { } placed || pet.UnitSprite is not { } figure)
            return;
        figure.EventClicked.AddListener(() => view.onObjectClicked?.Invoke(placed.instanceId));
        figure.EventBeginDrag.AddListener(e => Begin(view, pet, placed, e));
        figure.EventDrag.AddListener(e => Move(view, pet, e));
        figure.EventEndDrag.AddListener(_ => End(view, pet));
    }

    private static void Begin(HouseView view, UnitView pet, HouseUnit placed, PointerEvent e)
    {
        if (view.EditingObj != pet)
            view.onObjectClicked?.Invoke(placed.instanceId);
        view.EditingObjOffsetFromPointer = Flat(pet.Transform.Position - e.WorldPosition);
    }

    private static void Move(HouseView view, UnitView pet, PointerEvent e)
    {
        if (view.EditingObj != pet)
            return;
        Vector2 wanted = Flat(view.WorldToRoomPosition(e.WorldPosition + new Vector3(view.EditingObjOffsetFromPointer, 0)));
        pet.Transform.Position = view.RoomToWorldPosition(new Vector3(RoomSpace.Clamp(HouseDecorType.FloorItem, wanted), 0));
        view.IsEditingObjMoved = true;
        RoomOrder.Sort(view);
    }

    private static void End(HouseView view, UnitView pet)
    {
        if (view.EditingObj != pet || !view.IsEditingObjMoved)
            return;
        view.IsEditingObjMoved = false;
        view.GameView!.ViewEventHouseUnitMoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseUnitMoveRequestedData(
            view.HouseType, pet.InstanceId, Flat(view.WorldToRoomPosition(pet.Transform.Position)), pet.IsFacingRight));
    }

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
