/*
 * Holds the state of the offer panels and of the purchase dialog, while hooks decide most of what
 * the panels show and do. Initialize stores the offer, binds the game and view, then runs
 * OnInitialize; StoreOfferPopupView adds its own hook call to that. On unload, panels and dialog
 * release their buttons and pooled items and forget the offer or callback before the base class
 * cleans up.
 */
using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One offer at a closer look, with everything that it brings.</summary>
public class StoreOfferDetailsView : GamePanel<BaseGame, BaseGameView>
{
    public StoreItemInfo? offerInfo;
    public UICostButton? purchaseButton;
    public UIObjectPool? itemPool;

    public TolSpecialOffer? Offer { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOffer offer)
    {
        // Set before OnInitialize, because the hook gets the panel but not the offer.
        Offer = offer;
        Bind(game, gameView);
        OnInitialize();
    }

    public virtual void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public virtual void OnPurchaseButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        offerInfo?.Unload();
        itemPool?.ReleaseAll();
        purchaseButton?.Unload();
        Offer = null;
        base.OnUnload();
    }

    /// <summary>
    /// OnPurchaseButtonClick is virtual, so a press in a StoreOfferPopupView runs the override
    /// there.
    /// </summary>
    protected override void ListenToButtons(bool isListening) => purchaseButton?.button?.onClick.Set(OnPurchaseButtonClick, isListening);
}

/// <summary>An offer that runs for a while, with the way to all of its kind.</summary>
public class StoreOfferPopupView : StoreOfferDetailsView
{
    public const int PurchaseStatus_Undecided = 0, PurchaseStatus_Accept = 1, PurchaseStatus_Reject = -1;

    public GameObject? lastChancePanel;
    public UIButton? detailsButton;

    public bool IsLastChance { get; set; }

    public int PurchaseStatus { get; set; } = PurchaseStatus_Undecided;

    public void SetIsLastChance(bool isLastChance) => this.Hook().Call(Game, GameView, this, isLastChance);

    public override bool IsCanClose() => this.Hook().Ask(true, Game, GameView, this);

    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>
    /// Doesn't call the base method, so a purchase press makes one hook call here, not two as in
    /// OnInitialize.
    /// </summary>
    public override void OnPurchaseButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>Asks once more before something is paid for.</summary>
public class StoreBuyConfirmDialog : UIOverlay
{
    public UIObjectPool? offerItemInfoPool;
    public UICostButton? buyButton;
    public UIButton? cancelButton;
    public Action? AcceptCallback;

    public string? BuyId { get; set; }

    public override void OnUnload()
    {
        buyButton?.Unload();
        offerItemInfoPool?.ReleaseAll();
        (BuyId, AcceptCallback) = (null, null);
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening)
    {
        // Assigns the one handler instead of adding to it; null takes it away when listening
        // stops.
        buyButton?.onClick = isListening ? OnBuyButtonClick : null;
        cancelButton?.onClick.Set(OnCancelButtonClick, isListening);
    }

    /// <summary>
    /// Leaves the dialog open unless AcceptCallback closes it; cancel asks to close by itself.
    /// </summary>
    private void OnBuyButtonClick() => AcceptCallback?.Invoke();

    private void OnCancelButtonClick() => RequestClose();
}

/// <summary>How large the ground of an offer was drawn.</summary>
public class StoreOfferBackground : Component
{
    public Vector2 size;
}
