namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the visitor who brings a present to the greenhouse.</summary>
public class PartnerAISubController : CoreGameAISubController
{
    public float secTillPartner;
    public long partnerInstanceId = -1;

    public override void Initialize(GameLogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
