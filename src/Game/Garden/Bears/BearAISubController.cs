namespace Tolvane.Merrowdale.AI;

/// <summary>The garden's bears: who is where, and how many.</summary>
public class BearAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
