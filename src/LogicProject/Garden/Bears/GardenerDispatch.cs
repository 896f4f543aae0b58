using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>Plans a gardener's round: walk to a planter, harvest, climb down the ladder, pay at the till, and climb up again.</summary>
internal sealed class GardenerDispatch(AIDispatchBase? next) : WorkDispatch(Id, next)
{
    internal const string Id = "Gardener";

    protected override void Plan(GardenLogicContext context, Unit unit, List<AIActionBase> steps)
    {
        int floor = context.Game.Template.GetFloorIndex(unit.roomTemplateId!);
        // Gardeners of a floor arrive together. Different pauses at the start keep them from working in step.
        if (unit.ai.GetDataStoreValue(LastPlanter, -1) < 0)
            steps.Add(new AIActionRest(0.37f * unit.instanceId % 1));
        Vector2 planter = GardenPlaces.At(floor, GardenPlaces.Planters[FreePlanter(context, unit)]);
        Way.Add(steps, unit, unit.pos, planter);
        steps.Add(new AIActionHarvest());
        steps.Add(new AIActionCarry());
        Way.Add(steps, unit, planter, GardenPlaces.At(0, GardenPlaces.Till));
        steps.Add(new AIActionPay());
        Way.Add(steps, unit, GardenPlaces.At(0, GardenPlaces.Till), GardenPlaces.At(floor, GardenPlaces.Ladder));
    }

    /// <summary>
    /// Reserves a free planter for the unit's next harvest. The search starts three planters after its last one, so that it doesn't always
    /// stay at the same place.
    /// </summary>
    private static int FreePlanter(GardenLogicContext context, Unit unit)
    {
        Floor floor = context.Game.floorManager.GetFloor(unit.roomTemplateId!)!;
        int taken = 0;
        foreach (Unit other in floor.unitsManager.units.Values)
            if (other != unit && other.ai.GetDataStoreValue(LastPlanter, -1) is >= 0 and var place)
                taken |= 1 << place;
        int planter = (unit.ai.GetDataStoreValue(LastPlanter, (int)(unit.instanceId % 5)) + 3) % GardenPlaces.Planters.Length;
        for (int i = 0; i < GardenPlaces.Planters.Length && (taken & 1 << planter) != 0; i++)
            planter = (planter + 1) % GardenPlaces.Planters.Length;
        unit.ai.SetDataStoreValue(LastPlanter, planter);
        return planter;
    }

    private const string LastPlanter = "Planter";
}
