namespace Tolvane.Merrowdale.AI;

/// <summary>Plays the scenes of the story when their requirements are met.</summary>
public class StoryBeatAISubController : AISubController
{
    public Lantern.Routine? storyRoutine;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(context, this, deltaTime);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(context, this);
}
