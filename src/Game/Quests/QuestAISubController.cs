/*
 * Forwards its initialization, first update and regular updates to hooks, which receive this
 * controller and its context.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the current quest.</summary>
public class QuestAISubController : AISubController
{
    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    /// <summary>
    /// The hook's name is given explicitly, because it differs from the method's.
    /// </summary>
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
