namespace Tolvane.Merrowdale.AI;

/// <summary>The two bears that are the player, and their neighbours.</summary>
public class AvatarGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
