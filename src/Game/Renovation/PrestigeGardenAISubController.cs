namespace Tolvane.Merrowdale.AI;

/// <summary>Manages renovations, in which the player leaves a finished garden for a bigger one.</summary>
public class PrestigeGardenAISubController : AISubController
{
    public Lantern.Routine? CeremonyRoutine { get; set; }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }
}
