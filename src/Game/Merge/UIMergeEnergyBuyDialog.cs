using Lantern;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog that offers more energy: for a tea break, the game's replacement for a rewarded ad, or for gems.</summary>
public class UIMergeEnergyBuyDialog : GamePanel<HouseGame, HouseGameView>
{
    public UIUnitInfo? unitInfo;
    [Calls("OnClaimButtonClick")] public UICostButton? adClaimButton;
    [Calls("OnPremiumClaimButtonClick")] public UICostButton? gemClaimButton;

    public TolSpecialOffer? AdsOffer { get; set; }

    public TolSpecialOffer? GemOffer { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading() => this.Hook("OnUnload").Call(Game, GameView, this);
}
