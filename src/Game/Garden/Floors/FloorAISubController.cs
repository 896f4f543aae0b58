namespace Tolvane.Merrowdale.AI;

/// <summary>Manages floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>
    /// A field that only logic modules other than the shipped one use. The game uses the base class's property of the same name.
    /// </summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
