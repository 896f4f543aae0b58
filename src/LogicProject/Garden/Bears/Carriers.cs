using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// One gardener of a floor at a time climbs down, with the baskets of all who have picked by then, and no more than two in the whole
/// house: the ladder stays clear. The others stay at their planters. A basket costs everybody the time that the way takes.
/// </summary>
internal sealed class Carriers
{
    private const int Most = 2;

    private sealed class Trip
    {
        internal long Carrier;
        internal int BasketsLeft;
        internal IdleNum Worth = IdleNum.zero;
    }

    private const string PickedAt = "PickedAt";

    private readonly Dictionary<string, Trip> trips = [];
    private double now;

    internal void OnUpdate(float deltaTime) => now += deltaTime;

    /// <summary>Takes all baskets of the floor and goes, or leaves its own for the next one who does.</summary>
    internal bool Goes(GardenGame game, Unit unit, UnitStateCarryCrop basket)
    {
        unit.ai.SetDataStoreValue(PickedAt, now);
        Trip trip = TripOf(unit);
        if (IsUnderWay(game, trip) || CountUnderWay(game) >= Most)
        {
            trip.BasketsLeft++;
            trip.Worth += basket.value.dropCount;
            return false;
        }
        trip.Carrier = unit.instanceId;
        basket.value = LootChest.ChestGold((trip.Worth + basket.value.dropCount) / (trip.BasketsLeft + 1));
        basket.baskets = trip.BasketsLeft + 1;
        (trip.BasketsLeft, trip.Worth) = (0, IdleNum.zero);
        return true;
    }

    /// <summary>Back at a planter. Answers how long the way to the till and back would still take.</summary>
    internal float SecTillBack(GardenGame game, Unit unit)
    {
        Trip trip = TripOf(unit);
        if (trip.Carrier == unit.instanceId)
            trip.Carrier = 0;
        double pickedAt = unit.ai.GetDataStoreValue(PickedAt, double.MinValue);
        return (float)Math.Max(0, pickedAt + GardenIncome.Of(game).TripSec(unit.roomTemplateId!) - now);
    }

    private static bool IsUnderWay(GardenGame game, Trip trip) => game.GetUnit(trip.Carrier) != null;

    private int CountUnderWay(GardenGame game)
    {
        int count = 0;
        foreach (Trip trip in trips.Values)
            if (IsUnderWay(game, trip))
                count++;
        return count;
    }

    private Trip TripOf(Unit unit)
    {
        if (!trips.TryGetValue(unit.roomTemplateId!, out Trip? trip))
            trips[unit.roomTemplateId!] = trip = new Trip();
        return trip;
    }
}

/// <summary>With a full basket: down to the till, or back to work while somebody else carries it there.</summary>
internal sealed class AIActionCarry : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var garden = (GardenLogicContext)context;
        isCompleted = true;
        if (unit.unitState is not UnitStateCarryCrop basket || AIDispatchCoreGarden.Of(garden).Carriers.Goes(garden.Game, unit, basket))
            return;
        unit.SetUnitState(new UnitStateIdle());
        unit.ai.ClearAIActions();
    }
}
