using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>A controller made of features and two hooks: one runs in each frame, one about ten times a second.</summary>
public abstract class FeatureGameAI<TContext, TFeature>(params TFeature[] features) : BaseGameAI
    where TContext : LogicContext where TFeature : ControllerFeature<TContext>
{
    private Ticker tick10FPS = Ticker.TenFPS;

    protected readonly FaultFence fence = new();

    public TFeature[] aiSubControllers = features;

    /// <summary>The context that is passed to the rules and to the features.</summary>
    public virtual TContext context { get; set; } = null!;

    /// <summary>Returns the feature whose class is exactly T. Classes derived from T don't count.</summary>
    public T? GetAISubController<T>() where T : TFeature => (T?)Array.Find(aiSubControllers, static f => f.GetType() == typeof(T));

    public virtual void Initialize()
    {
        foreach (TFeature feature in aiSubControllers)
            feature.Initialize(context);
    }

    public abstract void OnUpdate(float deltaTime);

    // Overloads for callers that also pass the game and its view. Both arguments are ignored.

    public void OnUpdate(BaseGame game, BaseGameView? view, float deltaTime) => OnUpdate(deltaTime);

    public void OnUpdate10FPS(BaseGame game, BaseGameView? gameView, float deltaTime10FPS) =>
        Rule("OnUpdate10FPS").Call(context, deltaTime10FPS);

    /// <summary>Updates all features. Called by the rules in each frame.</summary>
    public void UpdateFeatures(float deltaTime)
    {
        foreach (TFeature feature in aiSubControllers)
            fence.Run(feature, feature, deltaTime, static (f, dt) => f.OnUpdate(dt));
    }

    /// <summary>Updates a unit of this mode for one frame.</summary>
    public void UpdateUnit(Unit unit, float deltaTime) => fence.Run(unit, context, deltaTime);

    protected abstract HookRef Rule(string method);

    protected void UpdateFrame(float deltaTime)
    {
        fence.Run("OnUpdate", this, deltaTime, static (ai, dt) => ai.Rule("OnUpdate").Call(ai.context, dt));
        if (tick10FPS.Advance(deltaTime, out float elapsed))
            fence.Run("OnUpdate10FPS", this, elapsed, static (ai, dt) => ai.OnUpdate10FPS(ai.context.game, ai.context.view, dt));
    }
}
