using Lantern;

namespace Tolvane.Merrowdale.View;

public class AvatarOutfitPetSlotView : AvatarOutfitSlotViewBase
{
    /// <summary>Shown when a pet is available for the empty slot.</summary>
    public GameObject? availablePetPanel;

    public UIPetInfo? petInfo;

    public override void OnInitialize(BaseGame game, BaseGameView? gameView) =>
        this.Hook().Call(game, gameView, this, GetAvatarFunc, AvatarIndex);

    public override void OnUnload() => petInfo?.Unload();
}
