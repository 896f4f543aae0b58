namespace Tolvane.Merrowdale.AI;

/// <summary>The places of the yard: what can be opened next, and what to put there.</summary>
public class DecorSlotAISubController : YardAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);
}
