/*
 * Shows a list page of decor for one slot of a house category, leaving the list itself to its
 * scroller.
 */
namespace Tolvane.Merrowdale.View;

public class UIHouseDecorSlotWidget : DecorListPage<UIHouseDecorScroller>
{
    public void PreInitialize(HouseCategory houseCategory) => scroller?.PreInitialize(houseCategory);

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, HouseDecorType decorSlot)
    {
        // Set the callback first, because cells copy it while the list is filled.
        scroller?.onDecorClick = OnDecorClick;
        scroller?.Initialize(game, gameView, houseCategory, decorSlot, isDelayLoad: true, isKeepPosition: false);
        IsInitialized = true;
    }

    public override void OnDisplay()
    {
        // Read before the base call, which may refill the list and change the flag. The scroller
        // is told separately only if no refill was due.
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
}
