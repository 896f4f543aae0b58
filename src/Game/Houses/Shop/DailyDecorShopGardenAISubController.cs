namespace Tolvane.Merrowdale.AI;

/// <summary>The guest who sells furniture, other pieces each day.</summary>
public class DailyDecorShopGardenAISubController : AISubController
{
    public long liveGuestInstanceId;
    public float spawnRetryWaitSec;

    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
