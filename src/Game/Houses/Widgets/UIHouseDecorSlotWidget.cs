using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The catalogue of one kind of place. Hidden, it puts off what has changed until it is seen again.</summary>
public class UIHouseDecorSlotWidget : UIWidget
{
    public UIHouseDecorScroller? scroller;
    public Action<string>? onDecorClick;

    private bool isNeedRefresh_;

    public bool IsInitialized { get; private set; }

    public void PreInitialize(HouseCategory houseCategory) => scroller?.PreInitialize(houseCategory);

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, HouseDecorType decorSlot)
    {
        scroller?.Initialize(game, gameView, houseCategory, decorSlot, isDelayLoad: true, isKeepPosition: false);
        scroller?.onDecorClick = OnDecorClick;
        IsInitialized = true;
    }

    public void Refresh()
    {
        isNeedRefresh_ = !IsDisplayed;
        if (IsDisplayed)
            scroller?.Refresh();
    }

    public void RefreshAlerts() => scroller?.RefreshAlerts();

    public void RefreshAlert(string decorTemplateId) => scroller?.RefreshAlert(decorTemplateId);

    public override void OnDisplay()
    {
        base.OnDisplay();
        if (isNeedRefresh_)
            Refresh();
        else
            scroller?.OnDisplay();
    }

    public override void OnHide()
    {
        base.OnHide();
        scroller?.OnHide();
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        base.OnUnload();
        (onDecorClick, IsInitialized) = (null, false);
    }

    private void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}
