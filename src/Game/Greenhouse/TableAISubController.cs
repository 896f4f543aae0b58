namespace Tolvane.Merrowdale.AI;

public class TableAISubController : CoreGameAISubController
{
    public int lastCachedGuestsUnlocked;

    /// <summary>True: guests also come in and order while the player is away. They wait, because the gardeners sleep then.</summary>
    protected override bool RunsWhileAway => true;

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context);
}
