namespace Tolvane.Merrowdale.AI;

/// <summary>An offer whose steps go on for ever, some of them free.</summary>
public class EndlessOfferGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);
}
