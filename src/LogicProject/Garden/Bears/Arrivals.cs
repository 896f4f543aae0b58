using System.Numerics;
using Tolvane.Merrowdale.Buff;

namespace Tolvane.Merrowdale.AI;

/// <summary>Creates units in the garden, at a named place or at an x position in pixels of the floor's picture.</summary>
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

    internal static void SendAway(GardenLogicContext context, Unit unit) =>
        context.Game.floorManager.GetFloor(unit.roomTemplateId!)?.UnitExitFloor(unit);

    /// <summary>Whether a visitor can come to the lounge now; ask before <see cref="Visit(GardenLogicContext, string)"/>.</summary>
    internal static bool HasRoom(GardenLogicContext context) => AIDispatchCoreGarden.Of(context).Visitors.HasRoom(context.Game);

    /// <summary>Brings a visitor to the lounge. It keeps its place even if other visitors wait for one.</summary>
    internal static Unit Visit(GardenLogicContext context, string unitTemplateId) => Visit(context, unitTemplateId, canBeSentAway: false);

    /// <summary>
    /// Brings a visitor without a time limit. Returns null while the lounge is full or it is another visitor's turn: call it again later.
    /// </summary>
    internal static Unit? VisitInTurn(GardenLogicContext context, string unitTemplateId) =>
        AIDispatchCoreGarden.Of(context).Visitors.IsTurnOf(context.Game, unitTemplateId)
            ? Visit(context, unitTemplateId, canBeSentAway: true) : null;

    private static Unit Visit(GardenLogicContext context, string unitTemplateId, bool canBeSentAway)
    {
        Unit visitor = Bring(context, context.Game.Template.loungeFloorDef.defId, unitTemplateId, GardenPlaces.Exit, null);
        visitor.MoveTo(AIDispatchCoreGarden.Of(context).Visitors.Take(context, visitor, canBeSentAway));
        return visitor;
    }

    /// <summary>
    /// Lets a visitor come in by the yard's door. In simulations, which have no screen, the unit walks to its place. In the game it is
    /// moved there at once, and LoungeDoor only animates the walk.
    /// </summary>
    internal static void WalkIn(GardenLogicContext context, Unit visitor, bool canBeSentAway)
    {
        visitor.MoveTo(GardenPlaces.Behind(GardenPlaces.Exit));
        Vector2 place = AIDispatchCoreGarden.Of(context).Visitors.Take(context, visitor, canBeSentAway);
        if (context.View == null)
            Way.Add(visitor.ai.aiActions, visitor, visitor.pos, place);
        else
            visitor.MoveTo(place);
    }

    /// <summary>The x position of a named place, in pixels. A number at the end of the name is an index, as in "PlacementStaff2".</summary>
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
            "PlacementAvatar" => GardenPlaces.Avatar(index),
            PetGardenAISubControllerExt.Place => PetGardenAISubControllerExt.Places[index],
            _ => GardenPlaces.Exit,
        };
    }
}
