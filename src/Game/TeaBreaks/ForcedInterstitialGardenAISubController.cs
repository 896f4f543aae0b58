namespace Tolvane.Merrowdale.AI;

/// <summary>Breaks that come by themselves.</summary>
public class ForcedInterstitialGardenAISubController : AISubController
{
    public float activeSecLeft, secTillForcedInterstitial = 90, finalCountdown = float.MaxValue;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override void OnAdView(ModelEventAdViewSuccess adViewEvent) => this.Hook().Call(this, context, adViewEvent);

    /// <summary>For rules that let a purchase put the next break off.</summary>
    public void OnModelEventPurchased(ModelEventTolStorePurchasedData purchaseEvent) => this.Hook().Call(this, context, purchaseEvent);
}
