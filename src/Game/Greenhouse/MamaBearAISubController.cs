namespace Tolvane.Merrowdale.AI;

/// <summary>Wakes Mama Bear from time to time, so that the player can choose one of her presents.</summary>
public class MamaBearAISubController : CoreGameAISubController
{
    public const string KEY_MAMA_BEAR_READY_UNIX = "MamaReadyUnix";

    public override void Initialize(GameLogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    /// <summary>Returns the Unix time at which Mama Bear's next presents are ready; -1 if the player hasn't received any yet.</summary>
    public long GetMamaBearReadyAtUnix() => context.Game.persistVarsManager.GetVar(KEY_MAMA_BEAR_READY_UNIX, -1L);

    public void SetMamaBearReadyAtUnix(long unixAt) => context.Game.persistVarsManager.SetVar(KEY_MAMA_BEAR_READY_UNIX, unixAt);
}
