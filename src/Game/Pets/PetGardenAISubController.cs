namespace Tolvane.Merrowdale.AI;

/// <summary>The pets that keep the bears company.</summary>
public class PetGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
