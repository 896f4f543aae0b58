namespace Tolvane.Merrowdale.AI;

/// <summary>Manages floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>Used only by other logic modules. The game itself uses the field of the same name in the base class.</summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
