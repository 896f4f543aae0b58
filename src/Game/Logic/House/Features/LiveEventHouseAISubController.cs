/*
 * Forwards the first update and the slower periodic update to hooks, handing over itself and its
 * context.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>Which live event runs.</summary>
public class LiveEventHouseAISubController : HouseAISubController
{
    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
