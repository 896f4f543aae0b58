using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Base class of controllers that run one feature of a mode. They get one first update, then a tick about four times a second. The ticks
/// pause while the player is away from the computer, just as if the game were closed, unless <see cref="RunsWhileAway"/> is true.
/// </summary>
public abstract class ControllerFeature<TContext> where TContext : LogicContext
{
    private Ticker tickFourFPS = Ticker.FourFPS;

    public TContext context { get; private set; } = null!;

    public bool isFirstUpdate { get; protected set; } = true;

    protected virtual bool RunsWhileAway => false;

    public virtual void Initialize(TContext context) => (this.context, isFirstUpdate) = (context, true);

    public virtual void OnUpdate(float deltaTime)
    {
        if (isFirstUpdate)
            RunFirstUpdate();
        if ((Presence.IsAnybodyThere || RunsWhileAway) && tickFourFPS.Advance(deltaTime, out float elapsed))
            OnUpdateFourFPS(elapsed);
    }

    public virtual void OnFirstUpdate() { }

    public virtual void OnUpdateFourFPS(float deltaTime) { }

    /// <summary>Runs the first update only once, even if it throws.</summary>
    protected virtual void RunFirstUpdate()
    {
        isFirstUpdate = false;
        OnFirstUpdate();
    }
}
