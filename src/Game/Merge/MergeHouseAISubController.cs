namespace Tolvane.Merrowdale.AI;

/// <summary>The merge board.</summary>
public class MergeHouseAISubController : HouseAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
