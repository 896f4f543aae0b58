using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>The move to another yard.</summary>
public class PrestigeYardAISubController : YardAISubController
{
    public Routine? CeremonyRoutine;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }
}
