using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog for adopting the pet: asks for confirmation, and then which bear the pet will accompany.</summary>
public class UIPetAdoptAndEquipDialog : GamePanel<GardenGame, GardenGameView>
{
    public Typewriter? textTyper;
    public UIPetInfo? petInfo;
    public GameObject? adoptPanel, vfxAdopted, equipPanel, chooseAvatarPanel;
    public UIButton? screenButton, adoptButton, equipButton, notEquipButton, avatar0Button, avatar1Button;
    public UIAvatarIcon? avatarInfo0, avatarInfo1;

    /// <summary>The pets that accompany the player's two bears now. The new pet replaces that of the chosen bear.</summary>
    public UIPetInfo? petInfo0, petInfo1;

    [RuntimeOnly] public Action? onAdoptRequested;

    /// <summary>Called with the index of the bear that the pet will accompany.</summary>
    [RuntimeOnly] public Action<int>? onEquipRequested;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    protected override void Unloading()
    {
        this.Hook("OnUnload").Call(Game, GameView, this);
        petInfo?.Unload();
        petInfo0?.Unload();
        petInfo1?.Unload();
        avatarInfo0?.Unload();
        avatarInfo1?.Unload();
        (onAdoptRequested, onEquipRequested) = (null, null);
    }
}
