/*
 * Passes each OnUpdateFourFPS tick, with the controller's context, to its hook.
 */
namespace Tolvane.Merrowdale.AI;

public class SkipItPassGardenAISubController : AISubController
{
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
