/*
 * Hands out work in the garden and owns the helpers that units share, such as the till, the ladder
 * and the carriers. On each update it first advances these helpers and then looks for idle units.
 * For each of them it walks the chain to the dispatcher with the unit's id, whose Plan fills the
 * unit's list of actions. The actions reach the shared helpers through Of.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Gives idle units of the garden their next task, through a linked list of dispatchers: for gardeners, little bears and the player's own
/// bears.
/// </summary>
public class AIDispatchCoreGarden : AIDispatchBase
{
    private readonly AIDispatchBase first;

    public AIDispatchCoreGarden() : base("Garden", null) => first = new GardenerDispatch(new LittleBearDispatch(new AvatarDispatch(null)));

    internal Till Till { get; } = new();

    internal Ladder Ladder { get; } = new();

    internal Carriers Carriers { get; } = new();

    internal GuestTable Guests { get; } = new();

    internal VisitorPlaces Visitors { get; } = new();

    internal static AIDispatchCoreGarden Of(GardenLogicContext context) => (AIDispatchCoreGarden)context.Ai.aiDispatchCore;

    public override bool IsMaxCapacity(LogicContext context) => false;

    public override bool IsCanAccept(LogicContext context, Unit unit) => FindWork(context, unit) != null;

    public override void AcceptUnit(LogicContext context, Unit unit) => FindWork(context, unit)?.AcceptUnit(context, unit);

    /// <summary>
    /// Collects the chain's nodes but not this object, which only delegates to them.
    /// </summary>
    public override void GetAllDispatcherRecursive(List<AIDispatchBase> collection)
    {
        for (AIDispatchBase? node = first; node != null; node = node.nextDispatcher)
            collection.Add(node);
    }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS)
    {
        var garden = (GardenLogicContext)context;
        // The helpers are updated before any unit gets a task, so that new plans see their current
        // state.
        Ladder.ForgetMissing(garden.Game);
        Carriers.OnUpdate(deltaTime10FPS);
        Till.OnUpdate(garden, deltaTime10FPS);
        Visitors.OnUpdate(deltaTime10FPS);
        Guests.OnUpdate(garden, deltaTime10FPS);
        foreach (Floor floor in garden.Game.floorManager.floors.Values)
            foreach (Unit unit in floor.unitsManager.units.Values)
                if (unit.ai.defaultAIDispatcher != null && unit.ai.IsIdle)
                    AcceptUnit(context, unit);
    }

    /// <summary>
    /// Returns the first dispatcher whose id matches and which accepts the unit, or null; the unit
    /// then stays idle and is asked again on the next update.
    /// </summary>
    private AIDispatchBase? FindWork(LogicContext context, Unit unit)
    {
        for (AIDispatchBase? node = first; node != null; node = node.nextDispatcher)
            if (node.dispatcherId == unit.ai.defaultAIDispatcher && node.IsCanAccept(context, unit))
                return node;
        return null;
    }
}

/// <summary>Dispatcher for a kind of work that any number of units can do at the same time.</summary>
internal abstract class WorkDispatch(string dispatcherId, AIDispatchBase? next) : AIDispatchBase(dispatcherId, next)
{
    public override bool IsMaxCapacity(LogicContext context) => false;

    public override bool IsCanAccept(LogicContext context, Unit unit) => true;

    public override void AcceptUnit(LogicContext context, Unit unit)
    {
        // Plan receives the unit's own list and appends to it, so leftovers of an earlier plan
        // must go first.
        unit.ai.ClearAIActions();
        Plan((GardenLogicContext)context, unit, unit.ai.aiActions);
    }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS) { }

    protected abstract void Plan(GardenLogicContext context, Unit unit, List<AIActionBase> steps);
}
