namespace Tolvane.Merrowdale.AI;

/// <summary>Manages floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    /// <summary>
    /// Hides the base class's field of the same name, which the game itself uses. This one is only for other logic modules.
    /// </summary>
    public new bool isFirstUpdate = true;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
