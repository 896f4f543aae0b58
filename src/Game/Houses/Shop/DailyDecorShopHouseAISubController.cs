namespace Tolvane.Merrowdale.AI;

/// <summary>Replaces the offers of the daily decor shop each day, but not while the shop is open.</summary>
public class DailyDecorShopHouseAISubController : HouseAISubController
{
    public bool isOverlayOpen, purchaseInProgress;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
