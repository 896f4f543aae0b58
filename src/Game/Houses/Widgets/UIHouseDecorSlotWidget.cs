namespace Tolvane.Merrowdale.View;

/// <summary>The catalogue of one kind of place.</summary>
public class UIHouseDecorSlotWidget : ListPage<UIHouseDecorScroller>
{
    public Action<string>? onDecorClick;

    public void PreInitialize(HouseCategory houseCategory) => scroller?.PreInitialize(houseCategory);

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, HouseDecorType decorSlot)
    {
        // Cells take it over while they are filled.
        scroller?.onDecorClick = OnDecorClick;
        scroller?.Initialize(game, gameView, houseCategory, decorSlot, isDelayLoad: true, isKeepPosition: false);
        IsInitialized = true;
    }

    public void RefreshAlerts() => scroller?.RefreshAlerts();

    public void RefreshAlert(string decorTemplateId) => scroller?.RefreshAlert(decorTemplateId);

    public override void OnDisplay()
    {
        bool isFilledAnew = IsNeedRefresh;
        base.OnDisplay();
        if (!isFilledAnew)
            scroller?.OnDisplay();
    }

    public override void OnHide()
    {
        base.OnHide();
        scroller?.OnHide();
    }

    public override void OnUnload()
    {
        onDecorClick = null;
        base.OnUnload();
    }

    private void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}
