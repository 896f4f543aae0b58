namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the places for decor in the yard: which one can be upgraded next, and the decorations to choose from.</summary>
public class DecorSlotAISubController : YardAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);
}
