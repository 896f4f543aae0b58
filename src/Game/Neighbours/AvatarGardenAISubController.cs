namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the player's two bears in the garden, and their neighbours.</summary>
public class AvatarGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
