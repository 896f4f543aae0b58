namespace Tolvane.Merrowdale.AI;

/// <summary>Perks of the garden and of its neighbours, and the boost that a break brings.</summary>
public class PerksAISubController : CoreGameAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);
}
