namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the endless offer, whose steps never run out. Some of them are free.</summary>
public class EndlessOfferGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);
}
