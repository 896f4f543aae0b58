using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>Moves the player from a finished yard to the next one.</summary>
public class PrestigeYardAISubController : YardAISubController
{
    public Routine? CeremonyRoutine;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }
}
