namespace Tolvane.Merrowdale.AI;

/// <summary>Mama Bear wakes now and then and lets the player choose a present.</summary>
public class MamaBearAISubController : CoreGameAISubController
{
    public const string KEY_MAMA_BEAR_READY_UNIX = "MamaReadyUnix";

    public override void Initialize(GameLogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    /// <summary>When she has her next present; -1 before the first.</summary>
    public long GetMamaBearReadyAtUnix() => context.Game.persistVarsManager.GetVar(KEY_MAMA_BEAR_READY_UNIX, -1L);

    public void SetMamaBearReadyAtUnix(long unixAt) => context.Game.persistVarsManager.SetVar(KEY_MAMA_BEAR_READY_UNIX, unixAt);
}
