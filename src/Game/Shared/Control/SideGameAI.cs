namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Base class of the controllers of houses and yard. The first frame only shows the loading screen, the second only runs the rules' first
/// update, and regular updates start with the third.
/// </summary>
public abstract class SideGameAI<TContext, TFeature>(string loadLock, int lastLoadingFrame, params TFeature[] features) :
    FeatureGameAI<TContext, TFeature>(features)
    where TContext : LogicContext where TFeature : ControllerFeature<TContext>
{
    public int updateFrames;

    public override void OnUpdate(float deltaTime)
    {
        if (MetaManager.isAppQuitting)
            return;
        if (updateFrames == 0)
            BeginLoading(loadLock);
        else if (updateFrames == 1)
            fence.Run("FirstUpdate", this, deltaTime, static (ai, _) => ai.Rule("FirstUpdate").Call(ai.context));
        else
            UpdateFrame(deltaTime);
        if (updateFrames == lastLoadingFrame)
            EndLoading();
        updateFrames++;
    }

    protected virtual void EndLoading() => TolSceneManager.instance?.LoadingEnd(loadLock);
}
