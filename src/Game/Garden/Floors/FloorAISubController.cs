namespace Tolvane.Merrowdale.AI;

/// <summary>Manages floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>
    /// Hides the base class's property of the same name, which the game itself uses. Only logic modules other than the shipped one use this
    /// field.
    /// </summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
