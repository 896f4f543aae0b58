/*
 * Links the merge event's energy counter, purchase dialog and garden button to the rules. The
 * classes pass lifecycle steps and clicks to hooks, together with the game, its view and
 * themselves, so the rules decide what happens then. The energy counter also calls its hook
 * several times a second from EachFrame, and the dialog connects its buttons only while it is
 * active.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A counter of what is earned at the merge board.</summary>
public class ResourceViewMerge : ResourceView
{
    protected override void OnInitialize()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnInitialize();
    }
}

/// <summary>The energy of the merge board, and when the next comes.</summary>
public class ResourceViewMergeEnergy : ResourceView
{
    public GameObject? timerPanel;
    public Label? timerText;

    /// <summary>
    /// Seconds left until the next update, not a point in time. It starts at 0, so the first frame
    /// updates at once.
    /// </summary>
    private float nextUpdateAt_;

    private HouseGame? House => Game as HouseGame;

    private HouseGameView? HouseView => GameView as HouseGameView;

    public virtual void OnUpdateFourFPS()
    {
        if (House != null)
            this.Hook().Call(House, HouseView, this);
    }

    protected override void OnInitialize()
    {
        // Unlike OnUpdateFourFPS, this calls the hook even when House is null.
        this.Hook().Call(House, HouseView, this);
        base.OnInitialize();
    }

    protected override void OnButtonClick()
    {
        base.OnButtonClick();
        this.Hook().Call(House, HouseView, this);
    }

    protected override void EachFrame()
    {
        if ((nextUpdateAt_ -= Clock.Delta) > 0)
            return;
        // Draws a new wait that averages 0.25 seconds, so about four updates a second. Time beyond
        // the old wait is dropped, and the random length keeps several counters from updating in
        // step.
        nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
        OnUpdateFourFPS();
    }
}

/// <summary>More energy: for a tea break, or for gems.</summary>
public class UIMergeEnergyBuyDialog : GamePanel<HouseGame, HouseGameView>
{
    public UIUnitInfo? unitInfo;
    public UICostButton? adClaimButton, gemClaimButton;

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

    public void OnClaimButtonClick() => this.Hook().Call(Game, GameView, this);

    public void OnPremiumClaimButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading() => this.Hook("OnUnload").Call(Game, GameView, this);

    protected override void Activated()
    {
        base.Activated();
        // Assigning replaces the previous handler, so activating the dialog again can't make one
        // click run the hook twice.
        adClaimButton?.onClick = OnClaimButtonClick;
        gemClaimButton?.onClick = OnPremiumClaimButtonClick;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        adClaimButton?.onClick = null;
        gemClaimButton?.onClick = null;
    }
}

/// <summary>The way from the garden to the merge board.</summary>
public class MergeHudButton : RuledHudButton
{
    public string? MergeEventId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string mergeEventId)
    {
        // Set before the inherited Initialize, so that code run from there can already read it.
        MergeEventId = mergeEventId;
        Initialize(game, gameView, HudSubView!);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>Holds that button while there is an event.</summary>
public class MergeHudButtonAnchor : RuledHudButtonAnchor
{
    public override void InitializeHudButton()
    {
        base.InitializeHudButton();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
