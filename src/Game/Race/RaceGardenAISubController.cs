namespace Tolvane.Merrowdale.AI;

/// <summary>Manages races against other players.</summary>
public class RaceGardenAISubController : AISubController
{
    private readonly CountedLocks onGoingApiCalls = new();

    public long lastSyncAt;

    /// <summary>
    /// Hides the base class's property of the same name, which the game itself uses. Only needed by logic modules that expect a field with
    /// this name; the shipped module doesn't use it.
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
