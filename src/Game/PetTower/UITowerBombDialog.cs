/*
 * Opens after a bomb was picked and offers to defuse it with gems or an ad, or to give up.
 * Initialize stores the game, the tower's data and the three callbacks, then a hook sets up the
 * dialog. OnUnload lets a hook clean up, and then clears all that Initialize stored.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Dialog that opens when the player has picked a box with bees (a "bomb" in the code). The player pays to drive them away, or gives up.
/// </summary>
public class UITowerBombDialog : UIOverlay
{
    public UIObjectPool? DiscoveredRewardsPool;
    [Calls("OnDefuseAdsButtonClick")] public UICostButton? AdsButton;
    [Calls("OnDefuseGemsButtonClick")] public UICostButton? GemsButton;
    public UIButton? giveUpButton;
    public UIAnchor? AnchorResourceList;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public PetTowerData? PetTowerData { get; private set; }

    public Func<bool>? GemsDefuseBtnCallback { get; private set; }

    public Func<bool>? AdsBtnCallback { get; private set; }

    public Func<bool>? CloseBtnCallback { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, PetTowerData petTowerData, EventMediator mediator, bool isAdsAvaliable,
        int defuseGemsCost,
        Func<bool> gemsDefuseBtnCallback, Func<bool> adsBtnCallback, Func<bool> closeBtnCallback)
    {
        (GemsDefuseBtnCallback, AdsBtnCallback, CloseBtnCallback) = (gemsDefuseBtnCallback, adsBtnCallback, closeBtnCallback);
        (Game, GameView, PetTowerData) = (game as GardenGame, gameView as GardenGameView, petTowerData);
        // The callbacks and properties are stored first, as the hook does not get the callbacks as
        // arguments and can only read them from the dialog.
        this.Hook().Call(Game, GameView, this, mediator, petTowerData, isAdsAvaliable, defuseGemsCost);
    }

    public override void OnUnload()
    {
        // PetTowerData also marks whether the dialog is in use. If Initialize never ran, or the
        // dialog is already unloaded, nothing happens, so a second call does no harm.
        if (PetTowerData == null)
            return;
        // Runs before the properties are cleared, because it still needs the game and the view.
        this.Hook().Call(Game, GameView, this);
        (Game, GameView, PetTowerData, GemsDefuseBtnCallback, AdsBtnCallback, CloseBtnCallback) = (null, null, null, null, null, null);
        DiscoveredRewardsPool?.ReleaseAll();
        AnchorResourceList?.Unload();
        base.OnUnload();
    }
}
