namespace Tolvane.Merrowdale.View;

/// <summary>What changes while the page is hidden is shown when it is next seen.</summary>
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
