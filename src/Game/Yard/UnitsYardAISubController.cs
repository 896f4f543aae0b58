/*
 * Holds the visitor target, candidates and timing values for hooks that run at the first update
 * and in OnUpdateFourFPS. The hooks receive this object and its context.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the yard's visitors.</summary>
public class UnitsYardAISubController : YardAISubController
{
    public float secTillNextTgtNumVisitorsUpdate = -1;
    public int tgtNumVisitors;
    public List<string> eligibleVisitors = [];
    public float nextVisitorSpawn;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
