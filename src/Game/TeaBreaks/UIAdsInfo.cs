using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows a price that is paid with a tea break, the game's replacement for a rewarded ad. Checks regularly whether a tea break is
/// available.
/// </summary>
public class UIAdsInfo : Component, IUnloadable
{
    /// <summary>Panel that shows the number of tickets, which the player can use instead of a tea break.</summary>
    public GameObject? ticketCostPanel;
    public Label? ticketCountText;

    private Ticker tickFourFPS = Ticker.FourFPS;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Chest { get; private set; }

    public bool IsAdsReady { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, LootChest adsChest)
    {
        (Game, GameView, Chest) = (game, gameView, adsChest);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, adsChest);
    }

    public bool IsCanShowAds() => this.Hook().Ask(false, Game, GameView, this);

    public void UpdateUI() => this.Hook().Call(Game, GameView, this);

    public void Unload()
    {
        EventBinding.Stop(this);
        (Game, GameView, Chest) = (null, null, null);
    }

    protected override void EachFrame()
    {
        if (Game == null || !tickFourFPS.Advance(Clock.Delta, out _))
            return;
        if (IsCanShowAds() != IsAdsReady)
            UpdateUI();
        else if (!IsAdsReady)
            this.Hook("OnWaiting").Call(Game, GameView, this);
    }
}
