/*
 * Fills one outfit slot through a hook that receives the avatar getter and index, and unloads its
 * outfit info with the slot.
 */
namespace Tolvane.Merrowdale.View;

public class AvatarOutfitSlotView : AvatarOutfitSlotViewBase
{
    public UIOutfitInfo? outfitInfo;

    public override void OnInitialize(BaseGame game, BaseGameView? gameView) =>
        this.Hook().Call(game, gameView, this, GetAvatarFunc, AvatarIndex);

    public override void OnUnload() => outfitInfo?.Unload();
}
