using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// One gardener of a floor at a time climbs down, with the baskets of all who have picked by then. The others stay at their
/// planters for as long as such a trip takes: a basket costs everybody the same time, and the ladder stays clear.
/// </summary>
internal sealed class Carriers
{
    private sealed class Trip
    {
        internal long Carrier;
        internal double Since, Sec;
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
        Trip trip = TripOf(game, unit);
        if (game.GetUnit(trip.Carrier) == null)
        {
            (trip.Carrier, trip.Since) = (unit.instanceId, now);
            basket.value = LootChest.ChestGold((trip.Worth + basket.value.dropCount) / (trip.BasketsLeft + 1));
            basket.baskets = trip.BasketsLeft + 1;
            (trip.BasketsLeft, trip.Worth) = (0, IdleNum.zero);
            return true;
        }
        trip.BasketsLeft++;
        trip.Worth += basket.value.dropCount;
        unit.ai.SetDataStoreValue(PickedAt, now);
        return false;
    }

    /// <summary>Back at a planter. Answers how long whoever stayed here would still be on the way.</summary>
    internal float SecTillBack(GardenGame game, Unit unit)
    {
        Trip trip = TripOf(game, unit);
        if (trip.Carrier == unit.instanceId)
        {
            (trip.Carrier, trip.Sec) = (0, now - trip.Since);
            return 0;
        }
        double pickedAt = unit.ai.GetDataStoreValue(PickedAt, double.MinValue);
        return (float)Math.Max(0, pickedAt + trip.Sec - now);
    }

    private Trip TripOf(GardenGame game, Unit unit)
    {
        if (!trips.TryGetValue(unit.roomTemplateId!, out Trip? trip))
            trips[unit.roomTemplateId!] = trip = new Trip { Sec = GardenIncome.Of(game).TripSec(unit.roomTemplateId!) };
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
