namespace Tolvane.Merrowdale.View;

/// <summary>
/// A page of the wardrobe with the clothes for one slot. Changes that happen while it is hidden are shown when it is displayed again.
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
