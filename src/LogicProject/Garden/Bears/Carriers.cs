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
        internal double SecHeldUp;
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
        (trip.Carrier, trip.SecHeldUp) = (unit.instanceId, 0);
        basket.value = LootChest.ChestGold((trip.Worth + basket.value.dropCount) / (trip.BasketsLeft + 1));
        basket.baskets = trip.BasketsLeft + 1;
        (trip.BasketsLeft, trip.Worth) = (0, IdleNum.zero);
        return true;
    }

    /// <summary>On the ladder a quick carrier is only as fast as eyes can follow.</summary>
    internal void HoldUp(Unit unit, float sec)
    {
        if (unit.roomTemplateId != null && trips.TryGetValue(unit.roomTemplateId, out Trip? trip) && trip.Carrier == unit.instanceId)
            trip.SecHeldUp += sec;
    }

    /// <summary>Back at a planter. Answers how long the way to the till and back would still take.</summary>
    internal float SecTillBack(GardenGame game, Unit unit)
    {
        Trip trip = TripOf(unit);
        GardenIncome income = GardenIncome.Of(game);
        double tripSec = income.TripSec(unit.roomTemplateId!),
            left = unit.ai.GetDataStoreValue(PickedAt, double.MinValue) + tripSec - now;
        if (trip.Carrier == unit.instanceId)
        {
            // What it would have picked in the time that the ladder took from it lies in the next basket.
            double missed = Math.Clamp(-left, 0, trip.SecHeldUp) / (tripSec + income.HarvestSec(unit.roomTemplateId!));
            trip.Worth += income.Delivery(unit.roomTemplateId!) * missed;
            trip.Carrier = 0;
        }
        return (float)Math.Max(0, left);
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
