namespace Tolvane.Merrowdale.AI;

/// <summary>Offers of furniture in steps.</summary>
public class DecorSeriesOfferGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
