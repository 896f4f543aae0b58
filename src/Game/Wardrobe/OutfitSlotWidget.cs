namespace Tolvane.Merrowdale.View;

/// <summary>The clothes of one place of the body, as a tab shows them.</summary>
public class OutfitSlotWidget : ListPage<OutfitScroller>
{
    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot)
    {
        scroller?.Initialize(game, gameView, outfitSlot, isDelayLoad: false);
        IsInitialized = true;
    }
}
