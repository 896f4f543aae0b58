namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the pets that accompany the player's bears.</summary>
public class PetGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
