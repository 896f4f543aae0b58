/*
 * Puts the chest's loot name, or an empty string, into the page's header.
 */
namespace Tolvane.Merrowdale.View;

public static class UIChestOpeningItemPageHouseDecorExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageHouseDecor page) =>
        page.headerText?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
}
