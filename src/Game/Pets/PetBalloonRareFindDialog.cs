using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Dialog that offers to multiply the contents of an unusually full crate: for a tea break, the game's replacement for a rewarded ad, or
/// for gems.
/// </summary>
public class PetBalloonRareFindDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? CurrentAmountLabel;
    public UICostButton? TakeButton;
    [Calls("OnGemsBtnClick")] public UICostButton? GemsButton;
    [Calls("OnAdsBtnClick")] public UICostButton? AdsButton;
    public UIAnchor? AnchorResourceList;

    // Callbacks for paying with gems, for paying with a tea break, and for closing the dialog. They are set by the rules.

    public Action? GemsBtnCallback { get; set; }

    public Action? AdsBtnCallback { get; set; }

    public Action? CloseBtnCallback { get; set; }

    public void Initialize(
        GardenGame game, GardenGameView view, IdleNum lootAmount, Action? skipBtnCallback,
        int gemsPrice, int gemsMultiplier, Action? gemsBtnCallback,
        bool isAdBtnAvaliable, int adsMultiplier, Action? adsBtnCallback)
    {
        Bind(game, view);
        this.Hook().Call(game, view, this, lootAmount, skipBtnCallback, gemsPrice, gemsMultiplier, gemsBtnCallback, isAdBtnAvaliable,
            adsMultiplier, adsBtnCallback);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook("OnCloseBtnClick").Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        this.Hook("OnUnload").Call(Game, GameView, this);
        AnchorResourceList?.Unload();
        (GemsBtnCallback, AdsBtnCallback, CloseBtnCallback) = (null, null, null);
    }
}
