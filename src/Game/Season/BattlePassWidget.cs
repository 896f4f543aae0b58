using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The tiers of the season, the player's points, and the button that offers the pass.</summary>
public class BattlePassWidget : Component, IUnloadable
{
    public UITimer? battlePassTimer;
    public Label? pointsText;
    public Image? pointsBar;
    public GameObject? battlePassPurchasedPanel;
    public Label? purchasedPassText;
    public UIButton? battlePassPurchaseButton;
    public BattlePassScroller? scroller;
    public LootFlyUpReceiver? pointReceiver;
    public float pointUpdateSmoothTime = 0.03f;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public string? BattlePassId { get; private set; }

    /// <summary>The points that the counter shows while it catches up with the player's real points.</summary>
    public int DisplayBattlePassPoints { get; set; }

    /// <summary>The points that the counter will show once the flying points have arrived.</summary>
    public int TargetBattlePassPoints { get; set; }

    public bool IsWaitingForPoints { get; set; }

    // State for downloaded logic modules that animate the points and the purchase of the pass. The shipped module doesn't use it.
    public bool IsUpdatingBattlePassPointDisplay { get; set; }

    public float CurPointUpdateSpeed { get; set; }

    public bool IsUpdatePurchaseStatus { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string battlePassId)
    {
        (Game, GameView, BattlePassId) = (game, gameView, battlePassId);
        Listen(isListening: false);
        Listen(isListening: true);
        this.Hook("OnInitialize").Call(game, gameView, this);
    }

    public void Unload()
    {
        if (Game == null)
            return;
        this.Hook("OnUnload").Call(Game, GameView, this);
        Listen(isListening: false);
        scroller?.Unload();
        (Game, GameView, BattlePassId) = (null, null, null);
    }

    private void Listen(bool isListening)
    {
        if (scroller != null)
        {
            scroller.onUnlockTierRequested = isListening ? OnUnlockTierRequested : null;
            scroller.onFreeRewardClaimRequested = isListening ? tier => OnRewardClaimRequested(tier, isPremium: false) : null;
            scroller.onPremRewardClaimRequested = isListening ? tier => OnRewardClaimRequested(tier, isPremium: true) : null;
        }
        pointReceiver?.onLootSendStart.Set(OnLootSendStart, isListening);
        pointReceiver?.onLootReceived.Set(OnLootReceived, isListening);
    }

    private void OnUnlockTierRequested(int tierIndex) => this.Hook().Call(Game, GameView, this, tierIndex);

    private void OnRewardClaimRequested(int tierIndex, bool isPremium) => this.Hook().Call(Game, GameView, this, tierIndex, isPremium);

    private void OnLootSendStart() => this.Hook().Call(Game, GameView, this);

    private void OnLootReceived() => this.Hook().Call(Game, GameView, this);
}
