namespace Tolvane.Merrowdale.View;

public class StoreHouseDecorSlotWidget : DecorListPage<StoreHouseDecorScroller>
{
    public void PreInitialize(string houseTemplateId) => scroller?.PreInitialize(houseTemplateId);

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, HouseDecorType decorSlot)
    {
        if (scroller != null)
        {
            // Set the callback first, because cells copy it while the list is filled.
            scroller.onDecorClick = OnDecorClick;
            scroller.Initialize(game, gameView, houseTemplateId, decorSlot, isDelayLoad: true, isKeepPosition: false);
        }
        IsInitialized = true;
    }
}
