using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Lets only one gardener per floor, and at most two in the garden, carry baskets to the till at the same time, so that the ladder stays
/// clear. The others go on harvesting. To keep the income the same, their next harvest takes longer by the time of the trip that they
/// didn't make.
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

    /// <summary>
    /// Sends the unit to the till with all baskets of its floor and returns true. If it can't go now, returns false, and its basket waits
    /// for the next carrier.
    /// </summary>
    internal bool TryStartTrip(GardenGame game, Unit unit, UnitStateCarryCrop basket)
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

    /// <summary>Adds to the time that a carrier has lost because <see cref="AIActionClimb"/> limits its speed on the ladder.</summary>
    internal void AddDelay(Unit unit, float sec)
    {
        if (unit.roomTemplateId != null && trips.TryGetValue(unit.roomTemplateId, out Trip? trip) && trip.Carrier == unit.instanceId)
            trip.SecHeldUp += sec;
    }

    /// <summary>
    /// Called when a unit is back at a planter; ends its trip if it made one. Returns by how many seconds its next harvest is prolonged, so
    /// that a round without a trip takes as long as one with a trip.
    /// </summary>
    internal float SecTillBack(GardenGame game, Unit unit)
    {
        Trip trip = TripOf(unit);
        GardenIncome income = GardenIncome.Of(game);
        double tripSec = income.TripSec(unit.roomTemplateId!),
            left = unit.ai.GetDataStoreValue(PickedAt, double.MinValue) + tripSec - now;
        if (trip.Carrier == unit.instanceId)
        {
            // If the carrier was held up on the ladder, the floor's next trip also brings the value of the harvests that it missed.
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

/// <summary>
/// Decides what a unit does after a harvest: it carries the floor's baskets to the till, or leaves its basket and returns to work. A unit
/// that flies always goes.
/// </summary>
internal sealed class AIActionCarry : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var garden = (GardenLogicContext)context;
        isCompleted = true;
        if (unit.Template!.IsCanUnitFly() || unit.unitState is not UnitStateCarryCrop basket
            || AIDispatchCoreGarden.Of(garden).Carriers.TryStartTrip(garden.Game, unit, basket))
            return;
        unit.SetUnitState(new UnitStateIdle());
        unit.ai.ClearAIActions();
    }
}
