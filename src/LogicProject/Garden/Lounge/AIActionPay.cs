using System.Numerics;
using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets a gardener put the coins of its baskets on the till, or wait in line until there is room.</summary>
internal sealed class AIActionPay : AIActionBase
{
    private const float StepsPerSec = 1.5f;
    private const int CoinsOfATip = 2;

    /// <summary>
    /// Length of the gardener's chat with Mama Bear after paying, in world units: it takes as long as walking this distance, so faster
    /// gardeners also chat for a shorter time.
    /// </summary>
    private const float Chat = 2;

    private double secLeft = Rules.UnloadSec;
    private bool isPaid;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var garden = (GardenLogicContext)context;
        Till till = AIDispatchCoreGarden.Of(garden).Till;
        if (!isPaid)
        {
            int place = till.Join(unit);
            MoveUp(unit, GardenPlaces.Till + place * GardenPlaces.TillQueueStep, deltaTime);
            if (BuffManager.Of(unit).Talent.IsServedAtOnce && Till.IsFull(garden.Game))
                Till.Count(garden.Game);
            if (place > 0 || till.IsFullFor(garden.Game, unit))
                return;
            Pay(garden, unit);
            if (unit.unitState is UnitStateCarryCrop { baskets: > 0 })
                return;
            till.Leave(unit);
            isPaid = true;
        }
        secLeft -= deltaTime;
        if (secLeft > -Chat / Walking.SpeedNow(garden.Game, unit))
            return;
        unit.SetUnitState(new UnitStateIdle());
        isCompleted = true;
    }

    private static void Pay(GardenLogicContext context, Unit unit)
    {
        if (unit.unitState is not UnitStateCarryCrop carried)
            return;
        carried.baskets--;
        double tipped = Tips.AtTheTill(context.Game, unit);
        IdleNum value = carried.value.dropCount * tipped * AIDispatchCoreGarden.Of(context).Guests.Serve(context, carried.cropTemplateId);
        Till.Put(context.Game, value, unit.pos);
        if (tipped > 1)
            Till.Shower(context.Game, unit, (int)(tipped * CoinsOfATip));
    }

    private static void MoveUp(Unit unit, float pixel, float deltaTime)
    {
        Vector2 place = GardenPlaces.At(0, pixel);
        float distance = place.X - unit.pos.X;
        if (MathF.Abs(distance) > 0.001f)
            unit.MoveTo(unit.pos.X + Math.Clamp(distance, -StepsPerSec * deltaTime, StepsPerSec * deltaTime), place.Y);
    }
}
