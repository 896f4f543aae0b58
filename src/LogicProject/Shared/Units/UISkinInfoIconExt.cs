/*
 * Puts the look of the info's skin on its figure and starts the idle clip; without a skin
 * template, the figure stays as it is.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UISkinInfoIconExt
{
    public static void OnInitialize(BaseGame? game, BaseGameView? gameView, UISkinInfoIcon info)
    {
        if (info.GetSkinTemplate() is not { } skin)
            return;
        info.figure!.Look = Assets.Load<RigLook>(skin.look);
        info.figure.Play("idle");
    }
}
