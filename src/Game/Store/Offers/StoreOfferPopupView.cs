using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of an offer that runs for a limited time, with a button that shows all offers of its kind.</summary>
public class StoreOfferPopupView : StoreOfferDetailsView
{
    public const int PurchaseStatus_Undecided = 0, PurchaseStatus_Accept = 1, PurchaseStatus_Reject = -1;

    public GameObject? lastChancePanel;
    public UIButton? detailsButton;

    public bool IsLastChance { get; set; }

    public int PurchaseStatus { get; set; } = PurchaseStatus_Undecided;

    public override bool IsCanClose() => this.Hook().Ask(true, Game, GameView, this);

    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(Game, GameView, this);
    }
}
