namespace Tolvane.Merrowdale.AI;

/// <summary>The decor shop of the day.</summary>
public class DailyDecorShopHouseAISubController : HouseAISubController
{
    public bool isOverlayOpen, purchaseInProgress;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
