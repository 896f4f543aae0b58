namespace Tolvane.Merrowdale.AI;

/// <summary>Floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>For other logic modules; the tick uses the field of the base class.</summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
