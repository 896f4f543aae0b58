namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Base class of dispatchers, which assign work to units. The dispatchers of a mode form a chain: a unit gets its work from the first one
/// that accepts it. The logic module contains the derived classes.
/// </summary>
public abstract class AIDispatchBase
{
    /// <summary>IDs of the units that work for this dispatcher; maintained by the rules.</summary>
    protected List<long> unitIds = [];

    protected AIDispatchBase() { }

    protected AIDispatchBase(string dispatcherId, AIDispatchBase? nextDispatcher) =>
        (this.dispatcherId, this.nextDispatcher) = (dispatcherId, nextDispatcher);

    public AIDispatchBase? nextDispatcher { get; set; }

    public string dispatcherId { get; set; } = "";

    public List<long> GetAcceptedUnitIds() => unitIds;

    public void SetNext(AIDispatchBase? next) => nextDispatcher = next;

    public virtual void GetAllDispatcherRecursive(List<AIDispatchBase> collection) => collection.Add(this);

    public abstract bool IsMaxCapacity(LogicContext context);

    public abstract bool IsCanAccept(LogicContext context, Unit unit);

    public abstract void AcceptUnit(LogicContext context, Unit unit);

    public abstract void OnUpdate10FPS(LogicContext context, float deltaTime10FPS);

    public virtual void OnUpdate(LogicContext context, float deltaTime) { }
}
