namespace Tolvane.Merrowdale.AI;

/// <summary>Lets the rules update the merge event four times a second.</summary>
public class MergeHouseAISubController : HouseAISubController
{
    private readonly CountedLocks onGoingApiCalls = new();

    public long lastSyncAt;

    /// <summary>
    /// Hides the base class's property of the same name, which the game itself uses. Only needed by logic modules that expect a field with
    /// this name; the shipped module doesn't use it.
    /// </summary>
    public new bool isFirstUpdate = true;

    public void IncApiCalls(string key) => onGoingApiCalls.Inc(key);

    public void DecApiCalls(string key) => onGoingApiCalls.Dec(key);

    public bool IsHasApiCalls() => onGoingApiCalls.IsHeld;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
