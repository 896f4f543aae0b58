namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the garden's bears: how many there are and where they go.</summary>
public class BearAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
