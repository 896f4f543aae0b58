namespace Tolvane.Merrowdale.AI;

public class TableAISubController : CoreGameAISubController
{
    public int lastCachedGuestsUnlocked;

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context);
}
