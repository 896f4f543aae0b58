namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Manages the visits of neighbouring bears in the garden, and updates the income when the player's two bears change their gear or clothes.
/// </summary>
public class AvatarGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
