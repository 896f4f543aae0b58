using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows how many boxes of outfits the player has opened towards the next guaranteed reward.</summary>
public class StoreItemRaceGuaranteedBoxProgressbar : Component
{
    [Calls("OnClaimButtonClick")] public UIButton? ClaimKeysButton;
    public UIChestInfoList? KeyRewardsPanel;
    public Label? KeysCountText;
    public UIFillBarMulti? KeysBar;

    /// <summary>The running animation of the progress bar. Not used by the shipped logic module.</summary>
    [RuntimeOnly] public Routine? ShowingProgress;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    protected override void Destroyed()
    {
        if (Game == null)
            return;
        this.Hook("OnDestroy").Call(Game, GameView, this);
        EventBinding.Stop(this);
        ShowingProgress?.Stop();
        ShowingProgress = null;
    }
}
