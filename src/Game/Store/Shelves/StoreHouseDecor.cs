/*
 * Shows the decor catalogue as a scrolling grid and reports which piece was clicked.
 * StoreHouseDecorSlotWidget sets up the scroller, the scroller keeps the ids in DecorIds, and each
 * cell shows one piece. A click passes the piece's id up through the scroller's onDecorClick to
 * the widget's own callback. Hooks supply the rules for the grid and its cells, and unloading
 * clears the callbacks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The catalogue for one kind of place. Hidden, it is drawn anew when it is next seen.</summary>
public class StoreHouseDecorSlotWidget : UIWidget
{
    public StoreHouseDecorScroller? scroller;

    /// <summary>Takes the id of the piece.</summary>
    public Action<string>? onDecorClick;

    private bool isNeedRefresh_;

    public bool IsInitialized { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, HouseDecorType decorSlot)
    {
        if (scroller != null)
        {
            // Cells take it over while they are filled.
            scroller.onDecorClick = OnDecorClick;
            scroller.Initialize(game, gameView, houseTemplateId, decorSlot, isDelayLoad: true, isKeepPosition: false);
        }
        IsInitialized = true;
    }

    public void Refresh()
    {
        // While hidden, only the flag is set, and OnDisplay calls back here. While displayed, the
        // flag is cleared and the scroller redraws now. Three calls while hidden thus lead to one
        // redraw.
        isNeedRefresh_ = !IsDisplayed;
        if (IsDisplayed)
            scroller?.Refresh();
    }

    public override void OnDisplay()
    {
        base.OnDisplay();
        // Refresh tests IsDisplayed again and clears the flag only if it is true by now.
        if (isNeedRefresh_)
            Refresh();
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        base.OnUnload();
        (onDecorClick, IsInitialized) = (null, false);
    }

    /// <summary>
    /// Reads the callback at the time of the click, so it may be set after Initialize; after unload
    /// a click does nothing.
    /// </summary>
    private void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}

public class StoreHouseDecorScroller : DecorGridScroller
{
    public GameObject? noDecorPanel;
    public EnhancedGridCell? headerPrefab;
    public StoreHouseDecorCell? decorCellWithCostPrefab;
    public Action<string>? onDecorClick;

    public string? HouseTemplateId { get; private set; }

    public HouseDecorType DecorType { get; private set; }

    /// <summary>The pieces, and where a new part begins the term of its header.</summary>
    [RuntimeOnly] public readonly List<string> DecorIds = [];

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, HouseDecorType decorType, bool isDelayLoad, bool isKeepPosition)
    {
        (HouseTemplateId, DecorType) = (houseTemplateId, decorType);
        // Fill doesn't take the house and decor type, so they must be stored before it runs.
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (HouseTemplateId, DecorType, onDecorClick) = (null, HouseDecorType.None, null);
        DecorIds.Clear();
    }

    protected override HookRef Rule(string method) => Hook.For<StoreHouseDecorScroller>(method);
}

public class StoreHouseDecorCell : EnhancedGridCell
{
    public UIButton? button;
    public UIHouseDecorInfo? decorInfo;
    public UICostButton? costButton;
    public UIAnchor? anchorAlert, anchorAnimated;
    public Action<string>? onClick;

    public string? HouseTemplateId { get; private set; }

    public string? TemplateId { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, string templateId)
    {
        (Game, GameView, HouseTemplateId, TemplateId) = (game, gameView, houseTemplateId, templateId);
        this.Hook().Call(game, gameView, this, houseTemplateId, templateId);
    }

    /// <summary>
    /// Hands over only the cell and its context, so HouseTemplateId and TemplateId must already
    /// name the piece to draw.
    /// </summary>
    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        decorInfo?.Unload();
        costButton?.Unload();
        anchorAlert?.Unload();
        anchorAnimated?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        // Paired with the removal in Deactivated, so an inactive cell doesn't hear the button.
        button?.onClick.AddListener(OnButtonClick);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        button?.onClick.RemoveListener(OnButtonClick);
    }

    private void OnButtonClick()
    {
        // Null after OnUnload, so a press on an unloaded cell reports nothing.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }
}
