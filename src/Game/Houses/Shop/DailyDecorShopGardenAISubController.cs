namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the garden guest who sells furniture, with new pieces each day.</summary>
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
