namespace Tolvane.Merrowdale.AI;

/// <summary>
/// What the controllers of houses and yard have in common. The first frame raises the loading screen, the second runs the
/// rules' first update, and from the third on everything runs.
/// </summary>
public abstract class SideGameAI<TContext, TFeature>(string loadLock, int lastLoadingFrame, params TFeature[] features) : BaseGameAI
    where TContext : LogicContext where TFeature : ControllerFeature<TContext>
{
    private readonly FaultFence fence = new();
    private Ticker tick10FPS = Ticker.TenFPS;

    public readonly TFeature[] aiSubControllers = features;
    public int updateFrames;

    public abstract TContext context { get; }

    /// <summary>The feature of exactly that class.</summary>
    public T? GetAISubController<T>() where T : TFeature => (T?)Array.Find(aiSubControllers, static f => f.GetType() == typeof(T));

    public virtual void Initialize()
    {
        foreach (TFeature feature in aiSubControllers)
            feature.Initialize(context);
    }

    public void OnUpdate(float deltaTime)
    {
        if (MetaManager.isAppQuitting)
            return;
        if (updateFrames == 0)
            TolSceneManager.instance?.LoadingStart(loadLock);
        else if (updateFrames == 1)
            fence.Run("FirstUpdate", this, deltaTime, static (ai, _) => ai.Rule("FirstUpdate").Call(ai.context));
        else
            UpdateFrame(deltaTime);
        if (updateFrames == lastLoadingFrame)
            EndLoading();
        updateFrames++;
    }

    /// <summary>Lets each feature work; the rules call it in their own update, where it fits them.</summary>
    public void UpdateFeatures(float deltaTime)
    {
        foreach (TFeature feature in aiSubControllers)
            fence.Run(feature, feature, deltaTime, static (f, dt) => f.OnUpdate(dt));
    }

    /// <summary>Lets a unit of this mode act.</summary>
    public void UpdateUnit(Unit unit, float deltaTime) => fence.Run(unit, (context, unit), deltaTime, static (u, dt) => u.unit.ai.OnUpdate(u.context, dt, u.unit));

    protected abstract HookRef Rule(string method);

    protected virtual void EndLoading() => TolSceneManager.instance?.LoadingEnd(loadLock);

    private void UpdateFrame(float deltaTime)
    {
        fence.Run("OnUpdate", this, deltaTime, static (ai, dt) => ai.Rule("OnUpdate").Call(ai.context, dt));
        if (tick10FPS.Advance(deltaTime, out float elapsed))
            fence.Run("OnUpdate10FPS", this, elapsed, static (ai, dt) => ai.Rule("OnUpdate10FPS").Call(ai.context, dt));
    }
}
