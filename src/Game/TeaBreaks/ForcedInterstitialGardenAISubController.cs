namespace Tolvane.Merrowdale.AI;

/// <summary>Handles interstitials: breaks that start without the player's request.</summary>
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

    /// <summary>Called after a purchase, so that rules can postpone the next tea break. Not used by the shipped logic module.</summary>
    public void OnModelEventPurchased(ModelEventTolStorePurchasedData purchaseEvent) => this.Hook().Call(this, context, purchaseEvent);
}
