namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the greenhouse's perks, those of neighbours, and the boost after a rewarded break.</summary>
public class PerksAISubController : CoreGameAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);
}
