namespace Tolvane.Merrowdale.AI;

/// <summary>Manages floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>
    /// Not used by the shipped logic module. Other modules need a field of this name, so it hides the property of the base class, which the
    /// game itself uses.
    /// </summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
