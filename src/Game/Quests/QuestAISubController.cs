namespace Tolvane.Merrowdale.AI;

/// <summary>The quest at hand.</summary>
public class QuestAISubController : AISubController
{
    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
