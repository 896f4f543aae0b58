namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Base class of the controllers of houses and yard. Frame 0 opens the loading screen, frame 1 runs the rules' first update, and all later
/// frames run regular updates. The loading screen closes at the end of frame <c>lastLoadingFrame</c>.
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
