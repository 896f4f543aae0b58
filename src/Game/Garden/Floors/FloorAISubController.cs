namespace Tolvane.Merrowdale.AI;

/// <summary>Floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
