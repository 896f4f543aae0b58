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
        isNeedRefresh_ = !IsDisplayed;
        if (IsDisplayed)
            scroller?.Refresh();
    }

    public override void OnDisplay()
    {
        base.OnDisplay();
        if (isNeedRefresh_)
            Refresh();
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        base.OnUnload();
        (onDecorClick, IsInitialized) = (null, false);
    }

    private void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}
