namespace Tolvane.Merrowdale.View;

/// <summary>A change on a hidden page is shown when the page is next displayed.</summary>
public static class OutfitSlotWidgetExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitSlotWidget page, GearSlot slot)
    {
        page.scroller?.Initialize(game, gameView, slot, isDelayLoad: false);
        page.IsInitialized = true;
    }

    public static void Refresh(BaseGame? game, BaseGameView? gameView, OutfitSlotWidget page)
    {
        page.IsNeedRefresh = !page.IsDisplayed;
        if (page.IsDisplayed)
            page.scroller?.Refresh();
    }

    public static void OnDisplay(BaseGame? game, BaseGameView? gameView, OutfitSlotWidget page)
    {
        if (page.IsNeedRefresh)
            page.Refresh();
    }
}
