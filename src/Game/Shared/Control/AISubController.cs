namespace Tolvane.Merrowdale.AI;

/// <summary>Base class of the garden's controllers. Each of them runs one feature, such as floors, quests or the store.</summary>
public class AISubController : ControllerFeature<LogicContext>
{
    public GardenLogicContext Garden => (GardenLogicContext)context;

    public virtual void OnApplicationPause() { }

    public virtual void OnApplicationResume() { }

    public virtual void OnAdView(ModelEventAdViewSuccess adViewEvent) { }

    /// <summary>Delivers a purchased product if it belongs to this feature, and returns whether it did.</summary>
    public virtual bool HandleIAPPurchase(string productId) => false;

    /// <summary>Runs the first update. If it throws, it is retried in each frame, since the garden's units depend on it.</summary>
    protected override void RunFirstUpdate()
    {
        OnFirstUpdate();
        isFirstUpdate = false;
    }
}
