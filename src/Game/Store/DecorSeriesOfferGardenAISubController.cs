namespace Tolvane.Merrowdale.AI;

/// <summary>Manages offers that sell furniture in several steps.</summary>
public class DecorSeriesOfferGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);
}
