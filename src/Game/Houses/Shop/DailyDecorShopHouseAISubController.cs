namespace Tolvane.Merrowdale.AI;

/// <summary>Replaces the offers of the daily decor shop each day. While the shop is open, its panel does this.</summary>
public class DailyDecorShopHouseAISubController : HouseAISubController
{
    public bool isOverlayOpen, purchaseInProgress;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
