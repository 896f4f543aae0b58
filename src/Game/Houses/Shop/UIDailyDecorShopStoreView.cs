/*
 * Holds the widgets and the temporary state of the shop's offer panel, while hooks do the work on
 * them. The panel's callbacks pass the game, the game view and this object, so the hooks read and
 * write the state kept here, such as the previewed piece and the running routines.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The offers of the daily decor shop, with the guest who sells them. Always visible while the shop is open.</summary>
public class UIDailyDecorShopStoreView : UIHouseView
{
    public UIWidget? widget;
    public UIAnchor? buyWidgetAnchor;
    public UIHouseDecorBuyWidget? buyWidget;
    public UIHouseDecorSlotWidget? slotWidget;
    public UITimer? refreshTimer;
    public UIUnitInfo? guestUnitInfo;
    public RawImage? previewImage;
    public Label? guestSpeechText;
    public CanvasGroup? guestSpeechCanvasGroup;

    /// <summary>
    /// Starts at -1, which no countdown from 0 upwards can equal.
    /// </summary>
    [RuntimeOnly] public long lastRefreshSecondsShown = -1;
    [RuntimeOnly] public Routine? stageTransitionRoutine, guestSpeechRoutine;
    [RuntimeOnly] public string? previewDecorId;
    [RuntimeOnly] public HashSet<string> usedSpeechKeys = [];
    [RuntimeOnly] public int openerIndex = -1;
    [RuntimeOnly] public float guestSpeechHideAt;

    public HouseView? HouseView { get; set; }

    /// <summary>
    /// This class neither sets nor clears the flag; that is up to the code that fills the panel.
    /// </summary>
    public bool IsGridInitialized { get; set; }

    public bool IsGuestPanelInitialized { get; set; }

    /// <summary>
    /// The hook is named explicitly here, because its name differs from the method's.
    /// </summary>
    public override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this);

    public override void OnUnload() => this.Hook().Call(Game, GameView, this);

    public override void OnDisplayChanged(bool isDisplay)
    {
        widget?.Display();
        this.Hook().Call(Game, GameView, this, true);
    }

    public override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
