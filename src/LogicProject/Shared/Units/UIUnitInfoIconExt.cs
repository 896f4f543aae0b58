/*
 * Dresses the icon's figure by the avatar if there is one, otherwise by the template id, and then
 * plays the info's clip.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIUnitInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIUnitInfoIcon info)
    {
        info.figure!.Look = info.Avatar != null ? AvatarLooks.Of(game, info.Avatar) : AvatarLooks.Of(game, info.TemplateId);
        info.figure.Play(info.clip);
    }
}
