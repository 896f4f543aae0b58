using Lantern;

namespace Tolvane.Merrowdale.View;

public class AvatarOutfitPetSlotView : AvatarOutfitSlotViewBase
{
    /// <summary>The panel that is shown while the slot is empty and the player has a pet for it.</summary>
    public GameObject? availablePetPanel;

    public UIPetInfo? petInfo;

    public override void OnInitialize(BaseGame game, BaseGameView? gameView) =>
        this.Hook().Call(game, gameView, this, GetAvatarFunc, AvatarIndex);

    public override void OnUnload() => petInfo?.Unload();
}
