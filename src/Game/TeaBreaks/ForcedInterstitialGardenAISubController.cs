namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Intended for tea breaks that start by themselves. The shipped logic module has none; it only uses this class to react to the tea breaks
/// that the player has taken.
/// </summary>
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
