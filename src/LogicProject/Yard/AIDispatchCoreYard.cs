/*
 * Finds units whose AI has run out of actions and has Stroll.Plan give each a new walk. Planning
 * queues even the departure as an action, so units aren't removed here while the loop walks their
 * collection.
 */
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>Sends the yard's visitors from one spot to the next.</summary>
public class AIDispatchCoreYard() : AIDispatchBase("Yard", null)
{
    public override bool IsMaxCapacity(LogicContext context) => ((YardGame)context.game).unitsManager.GetNumUnits() >= Visitors.Most;

    public override bool IsCanAccept(LogicContext context, Unit unit) => !IsMaxCapacity(context);

    public override void AcceptUnit(LogicContext context, Unit unit) => Stroll.Plan((YardLogicContext)context, unit);

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS)
    {
        foreach (Unit unit in context.game.GetUnitsManager()!.units.Values)
            if (unit.ai.IsIdle)
                AcceptUnit(context, unit);
    }
}
