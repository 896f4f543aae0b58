/*
 * Shows a shop cell as sold or for sale: Initialize stores the sold state, which
 * ApplySoldOutAnimation later reads.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIDecorShopDecorCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIDecorShopDecorCell cell)
    {
        // A cell without an id counts as for sale, since only a non-null id is looked up.
        cell.isSoldOut = cell.TemplateId != null && game.dailyDecorShopManager.IsPurchased(cell.TemplateId);
        cell.soldOutPanel?.SetActive(cell.isSoldOut);
        cell.soldOutText?.Text = ScriptLocalization.DecorShop.Sold;
        cell.costButton?.GameObject.SetActive(!cell.isSoldOut);
    }

    public static void ApplySoldOutAnimation(UIDecorShopDecorCell cell)
    {
        if (cell.isSoldOut && cell.soldOutPanel != null)
            Tween.Punch(cell.soldOutPanel.Transform, 0.1f, 0.3f);
    }
}
