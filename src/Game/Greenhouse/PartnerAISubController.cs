namespace Tolvane.Merrowdale.AI;

/// <summary>A visitor who pays the garden a present.</summary>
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
