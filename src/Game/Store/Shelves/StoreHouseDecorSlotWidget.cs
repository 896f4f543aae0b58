namespace Tolvane.Merrowdale.View;

/// <summary>The catalogue for one kind of place.</summary>
public class StoreHouseDecorSlotWidget : ListPage<StoreHouseDecorScroller>
{
    /// <summary>Takes the id of the piece.</summary>
    public Action<string>? onDecorClick;

    public void PreInitialize(string houseTemplateId) => scroller?.PreInitialize(houseTemplateId);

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

    public override void OnUnload()
    {
        onDecorClick = null;
        base.OnUnload();
    }

    private void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}
