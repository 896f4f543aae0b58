/*
 * Passes its setup, its quarter-second refresh and its closing to hooks, and itself fills no
 * label, price or reward. Initialize has to come first, because it sets the pass id and binds the
 * game and view that the later hooks are given.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog that sells the season pass in two versions. The elite version also brings a gardener and other extras.</summary>
public class BattlePassPurchaseDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? timerText;
    public UICostButton? purchaseButton, elitePurchaseButton;
    public GameObject? purchasedPanel, elitePurchasedPanel;
    public UIUnitInfo? eliteUnit;
    public Label? eliteUnitText;
    public UIChestInfo[] eliteRewards = [];

    public string? BattlePassId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string battlePassId)
    {
        BattlePassId = battlePassId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, battlePassId);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        // Runs before the buttons, unit and chests are unloaded, so the hook can still work with
        // their contents.
        this.Hook("OnUnload").Call(Game, GameView, this);
        purchaseButton?.Unload();
        elitePurchaseButton?.Unload();
        eliteUnit?.Unload();
        foreach (UIChestInfo reward in eliteRewards)
            reward.Unload();
    }
}
