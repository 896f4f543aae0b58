namespace Tolvane.Merrowdale.AI;

/// <summary>The merge board.</summary>
public class MergeHouseAISubController : HouseAISubController
{
    private readonly CountedLocks onGoingApiCalls = new();

    public long lastSyncAt;

    /// <summary>For the rules alone; the tick keeps its own.</summary>
    public new bool isFirstUpdate = true;

    public void IncApiCalls(string key) => onGoingApiCalls.Inc(key);

    public void DecApiCalls(string key) => onGoingApiCalls.Dec(key);

    public bool IsHasApiCalls() => onGoingApiCalls.IsHeld;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
