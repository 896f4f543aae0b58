/*
 * Writes the chest's loot name and description into the page's texts, with an empty string for a
 * missing value.
 */
namespace Tolvane.Merrowdale.View;

public static class UIChestOpeningItemPageBattlePassExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPageBattlePass page)
    {
        page.nameText?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
        page.descText?.Text = new StringParamLoc(page.Chest!.GetLootDescription() ?? "");
    }
}
