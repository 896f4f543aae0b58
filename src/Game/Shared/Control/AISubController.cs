namespace Tolvane.Merrowdale.AI;

/// <summary>One feature of the garden's controller.</summary>
public class AISubController : ControllerFeature<LogicContext>
{
    public GardenLogicContext Garden => (GardenLogicContext)context;

    public virtual void OnApplicationPause() { }

    public virtual void OnApplicationResume() { }

    public virtual void OnAdView(ModelEventAdViewSuccess adViewEvent) { }

    /// <summary>Whether this feature took care of a bought product.</summary>
    public virtual bool HandleIAPPurchase(string productId) => false;

    /// <summary>The garden's people live from it, so that it is tried again until it succeeds.</summary>
    protected override void RunFirstUpdate()
    {
        OnFirstUpdate();
        isFirstUpdate = false;
    }
}
