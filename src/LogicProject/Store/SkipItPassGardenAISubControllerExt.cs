/*
 * Updates the tea pass regularly, so that new purchases are counted and due tea bags granted.
 */
using Tolvane.Merrowdale.Store;

namespace Tolvane.Merrowdale.AI;

public static class SkipItPassGardenAISubControllerExt
{
    public static void OnUpdateFourFPS(SkipItPassGardenAISubController feature, GardenLogicContext context, float deltaTime) =>
        TeaPass.OnUpdate(context.Game);
}
