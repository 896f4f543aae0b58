/*
 * Runs a feature's update hooks. The first OnUpdate calls OnFirstUpdate and, because the countdown
 * starts at zero, OnUpdateFourFPS in the same call. Later calls reach the slower hook only once a
 * random wait has run out. Initialize must come first, since context is null until then.
 */
using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>One feature of the garden's controller.</summary>
public class AISubController
{
    private float m_timeSinceLastUpdateFourFPS;
    private float m_timeTillNextUpdateFourFPS;

    public LogicContext context { get; private set; } = null!;

    public bool isFirstUpdate { get; private set; } = true;

    /// <summary>
    /// Throws InvalidCastException if the feature was initialized with another kind of context.
    /// </summary>
    public GardenLogicContext Garden => (GardenLogicContext)context;

    public virtual void Initialize(LogicContext context) => this.context = context;

    public virtual void OnUpdate(float deltaTime)
    {
        m_timeSinceLastUpdateFourFPS += deltaTime;
        m_timeTillNextUpdateFourFPS -= deltaTime;
        if (isFirstUpdate)
        {
            OnFirstUpdate();
            // Cleared only after OnFirstUpdate returns, so one that throws runs again on the next
            // update.
            isFirstUpdate = false;
        }
        if (m_timeTillNextUpdateFourFPS > 0)
            return;
        // Both timers are reset before the hook runs, so a throw there doesn't repeat it on the
        // next frame. With a wait of 0.25 and frames of 0.1, the third frame passes about 0.3.
        float elapsed = m_timeSinceLastUpdateFourFPS;
        m_timeTillNextUpdateFourFPS = GlobalRandom.Range(0.15f, 0.35f);
        m_timeSinceLastUpdateFourFPS = 0;
        OnUpdateFourFPS(elapsed);
    }

    public virtual void OnFirstUpdate() { }

    public virtual void OnUpdateFourFPS(float deltaTime) { }

    public virtual void OnApplicationPause() { }

    public virtual void OnApplicationResume() { }

    public virtual void OnAdView(ModelEventAdViewSuccess adViewEvent) { }

    /// <summary>Whether this feature took care of a bought product.</summary>
    public virtual bool HandleIAPPurchase(string productId) => false;
}
