using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>Moves the player to another yard.</summary>
public class PrestigeYardAISubController : YardAISubController
{
    public Routine? CeremonyRoutine;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }
}
