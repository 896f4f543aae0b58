namespace Tolvane.Merrowdale.AI;

/// <summary>Manages house challenges: submitting a house, voting and ratings.</summary>
public class ChallengeHouseAISubController : HouseAISubController
{
    public float secTillNextCheck;

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
