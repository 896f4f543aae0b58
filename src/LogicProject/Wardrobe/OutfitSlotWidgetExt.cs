namespace Tolvane.Merrowdale.View;

/// <summary>
/// A page of the wardrobe with the clothes for one slot. It isn't updated while it is hidden, but when it is displayed again.
/// </summary>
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
