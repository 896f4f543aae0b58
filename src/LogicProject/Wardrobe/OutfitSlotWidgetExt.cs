namespace Tolvane.Merrowdale.View;

public static class OutfitSlotWidgetExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab, GearSlot slot) => tab.scroller!.Initialize(game, gameView, slot, isDelayLoad: false);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab)
    {
        tab.IsNeedRefresh = !tab.IsDisplayed;
        if (tab.IsDisplayed)
            tab.scroller!.Refresh();
    }

    public static void OnDisplay(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab)
    {
        if (tab.IsNeedRefresh)
            tab.Refresh();
    }
}
