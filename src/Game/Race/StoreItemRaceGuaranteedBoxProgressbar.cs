using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>After so many boxes something good is certain; here is how far it is.</summary>
public class StoreItemRaceGuaranteedBoxProgressbar : Component
{
    public UIButton? ClaimKeysButton;
    public UIChestInfoList? KeyRewardsPanel;
    public Label? KeysCountText;
    public UIFillBarMulti? KeysBar;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress.Set(OnModelEventFeaturedLootBoxOpenedGuaranteedProgress, true);
        this.Hook().Call(game, gameView, this);
    }

    public void OnClaimButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Destroyed()
    {
        if (Game == null)
            return;
        this.Hook("OnDestroy").Call(Game, GameView, this);
        Game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress.Set(OnModelEventFeaturedLootBoxOpenedGuaranteedProgress, false);
    }

    private void OnModelEventFeaturedLootBoxOpenedGuaranteedProgress(ModelEventFeaturedLootBoxOpenedGuaranteedProgressData data) => this.Hook().Call(Game, GameView, this, data);
}
