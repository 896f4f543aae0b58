namespace Tolvane.Merrowdale.AI;

/// <summary>Manages a series of furniture offers that the player can only buy one after the other.</summary>
public class DecorSeriesOfferGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);
}
