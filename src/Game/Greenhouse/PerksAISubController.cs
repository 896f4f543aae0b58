namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Manages the greenhouse's perks, including those that neighbouring bears sell, and the boost after a tea break (the game's replacement
/// for a rewarded ad).
/// </summary>
public class PerksAISubController : CoreGameAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);
}
