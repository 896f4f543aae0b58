using System.Numerics;
using Tolvane.Merrowdale.Buff;

namespace Tolvane.Merrowdale.AI;

/// <summary>Brings somebody into the garden house at a named place or a point of a floor's picture.</summary>
internal static class Arrivals
{
    internal static Unit Bring(GardenLogicContext context, string floorId, string unitTemplateId, float pixel, string? dispatcherId)
    {
        Floor floor = context.Game.floorManager.GetOrAddFloor(floorId);
        Unit unit = floor.unitsManager.Create(unitTemplateId, isAdd: false);
        unit.ai.defaultAIDispatcher = dispatcherId;
        BuffManager.Of(unit).Take(unit.Template!);
        Enter(context, floor, unit, pixel);
        return unit;
    }

    internal static void Enter(GardenLogicContext context, Floor floor, Unit unit, float pixel)
    {
        Vector2 place = GardenPlaces.At(context.Game.Template.GetFloorIndex(floor.floorId), pixel);
        floor.unitsManager.Add(unit);
        floor.UnitEnterFloor(context.Ai.updateFrames, unit, new PlacementSettings(isFaceRight: true, new Vector3(place, 0), Vector3.One));
    }

    internal static void SendAway(GardenLogicContext context, Unit unit) => context.Game.floorManager.GetFloor(unit.roomTemplateId!)?.UnitExitFloor(unit);

    /// <summary>Brings somebody who stands in the back of the lounge for a while.</summary>
    internal static Unit Visit(GardenLogicContext context, string unitTemplateId)
    {
        float place = VisitorPlaces.Free(context.Game);
        Unit visitor = Bring(context, context.Game.Template.loungeFloorDef.defId, unitTemplateId, place, null);
        visitor.MoveTo(GardenPlaces.Behind(place));
        return visitor;
    }

    /// <summary>Names carry their number at the end: "PlacementStaff2".</summary>
    internal static float PixelOf(string? placementId)
    {
        string name = (placementId ?? "").TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        int index = int.TryParse(placementId.AsSpan(name.Length), out int number) ? number : 0;
        return name switch
        {
            "PlacementLadder" => GardenPlaces.Ladder + 40 * index,
            "PlacementMamaBearTable" => GardenPlaces.Table,
            "PlacementStaff" => GardenPlaces.Staff(index),
            "PlacementLittleBearTable" => GardenPlaces.Seat(index),
            "PlacementLittleBearRest" or "PlacementHibernate" => GardenPlaces.Rest(index),
            "PlacementInvestor" => VisitorPlaces.AtDoor,
            "PlacementAvatar" => GardenPlaces.Avatar(index),
            PetGardenAISubControllerExt.Place => PetGardenAISubControllerExt.Places[index],
            _ => GardenPlaces.Exit,
        };
    }
}
