/*
 * Gives the figure its pet's look and plays the idle animation unless the pose is Static; without
 * pet or figure, nothing changes.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

public static class UIPetInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIPetInfoIcon info)
    {
        if (info.Pet is not { } pet || info.figure == null)
            return;
        info.figure.Look = PetLooks.Of(pet);
        if (info.pose != UIPetInfoIcon.Pose.Static)
            info.figure.Play("idle");
    }
}
