namespace Tolvane.Merrowdale.AI;

/// <summary>House challenges: submit, vote, be rated.</summary>
public class ChallengeHouseAISubController : HouseAISubController
{
    public float secTillNextCheck;

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
