namespace Tolvane.Merrowdale.AI;

/// <summary>One feature of the garden's controller.</summary>
public class AISubController : ControllerFeature<LogicContext>
{
    public GardenLogicContext Garden => (GardenLogicContext)context;

    public virtual void OnApplicationPause() { }

    public virtual void OnApplicationResume() { }

    public virtual void OnAdView(ModelEventAdViewSuccess adViewEvent) { }

    /// <summary>Whether this feature delivered a purchased product.</summary>
    public virtual bool HandleIAPPurchase(string productId) => false;

    /// <summary>Retried in each frame until it succeeds, since the garden's units depend on it.</summary>
    protected override void RunFirstUpdate()
    {
        OnFirstUpdate();
        isFirstUpdate = false;
    }
}
