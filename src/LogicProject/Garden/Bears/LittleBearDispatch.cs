using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets little bears fetch tips while they are awake, and sleep on the sofa when they are tired.</summary>
internal sealed class LittleBearDispatch(AIDispatchBase? next) : WorkDispatch(Id, next)
{
    internal const string Id = "LittleBear";
    internal const float AwakeSec = 240, SleepSec = 480;

    /// <summary>
    /// The last item ID of former gardens. IDs rise until the process ends, but which little bear takes which tip must not depend on that.
    /// </summary>
    private readonly long formerId = ItemsManager.lastUUID;

    protected override void Plan(GardenLogicContext context, Unit unit, List<AIActionBase> steps)
    {
        if (unit.ai.awakeSecLeft <= 0 && !Boosts.IsRunning(context.Game, Boosts.WideAwake))
        {
            Vector2 sofa = GardenPlaces.At(0, GardenPlaces.Rest((int)(unit.instanceId % 2)));
            Way.Add(steps, unit, unit.pos, sofa);
            steps.Add(new AIActionSleep());
            return;
        }
        if (FindTip(context, unit) is not { } tip)
        {
            steps.Add(new AIActionRest(2));
            return;
        }
        Way.Add(steps, unit, unit.pos,
            new Vector2(tip.pos.X, MathF.Floor(tip.pos.Y / GardenPlaces.FloorHeight) * GardenPlaces.FloorHeight + GardenPlaces.WalkLine));
        steps.Add(new AIActionPickUp(tip.instanceId));
    }

    /// <summary>
    /// Finds the nearest tip. Each little bear takes every other tip, by ID, so that they never run for the same one.
    /// </summary>
    private Item? FindTip(GardenLogicContext context, Unit unit)
    {
        (Item? nearest, float distance) = (null, float.MaxValue);
        foreach (Floor floor in context.Game.floorManager.floors.Values)
            foreach (Item item in floor.itemsManager.items.Values)
                if (item.templateId == ItemTemplate.Gold && (item.instanceId + formerId) % 2 == unit.instanceId % 2
                    && MathF.Abs(item.pos.Y - unit.pos.Y) * 2 + MathF.Abs(item.pos.X - unit.pos.X) is var way && way < distance)
                    (nearest, distance) = (item, way);
        return nearest;
    }
}

internal sealed class AIActionRest(float sec) : AIActionBase
{
    private float secLeft = sec;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit) => isCompleted = (secLeft -= deltaTime) <= 0;
}

internal sealed class AIActionPickUp(long itemId) : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        ((GardenGame)context.game).PickUpItem(itemId);
        isCompleted = true;
    }
}

/// <summary>Lets a little bear sleep for a fixed time. A tap or a tea break wakes it earlier.</summary>
internal sealed class AIActionSleep : AIActionBase
{
    private float secLeft = LittleBearDispatch.SleepSec;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        if (unit.unitState is not UnitStateHibernate && secLeft == LittleBearDispatch.SleepSec)
            unit.SetUnitState(new UnitStateHibernate());
        secLeft -= deltaTime;
        if (secLeft > 0 && unit.unitState is UnitStateHibernate && !Boosts.IsRunning(context.game, Boosts.WideAwake))
            return;
        unit.ai.awakeSecLeft = LittleBearDispatch.AwakeSec;
        unit.SetUnitState(new UnitStateIdle());
        isCompleted = true;
    }
}
