/*
 * Shows the chest's loot name as the perk's text and, where an Image exists, the chest's icon.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIChestOpeningItemPagePerkExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningItemPagePerk page)
    {
        page.perkDesc?.Text = new StringParamLoc(page.Chest!.GetLootName() ?? "");
        page.perkIcon?.GetComponent<Image>()?.Sprite = Icons.Of(page.Chest!);
    }
}
