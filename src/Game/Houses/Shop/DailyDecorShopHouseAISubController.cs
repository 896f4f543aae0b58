namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the daily decor shop.</summary>
public class DailyDecorShopHouseAISubController : HouseAISubController
{
    public bool isOverlayOpen, purchaseInProgress;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
