namespace Tolvane.Merrowdale.AI;

/// <summary>Manages races against other players.</summary>
public class RaceGardenAISubController : AISubController
{
    private readonly CountedLocks onGoingApiCalls = new();

    public long lastSyncAt;

    /// <summary>
    /// Not used by the shipped logic module. Other modules need a field of this name, so it hides the property of the base class, which the
    /// game itself uses.
    /// </summary>
    public new bool isFirstUpdate = true;

    public bool IsHasApiCalls => onGoingApiCalls.IsHeld;

    public void IncApiCalls(string key) => onGoingApiCalls.Inc(key);

    public void DecApiCalls(string key) => onGoingApiCalls.Dec(key);

    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        context.game.ModelEventPlayerStatUpdated.Unsubscribe(OnModelEventPlayerStatUpdated);
        context.game.ModelEventPlayerStatUpdated.Subscribe(OnModelEventPlayerStatUpdated);
    }

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    private void OnModelEventPlayerStatUpdated(ModelEventPlayerStatUpdatedData data) => this.Hook().Call(this, context, data);
}
