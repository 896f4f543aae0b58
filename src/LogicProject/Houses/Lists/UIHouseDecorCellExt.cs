/*
 * Fills a decor cell in two steps: Initialize sets what depends on the template, then Refresh sets
 * the stock count and the alert. Refresh can also run alone, and it works from the TemplateId held
 * by the cell.
 */
using System.Globalization;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>A cell with a piece of decor: in the shop it shows the price, in the player's stock the number left.</summary>
public static class UIHouseDecorCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorCell cell, HouseCategory category, string? templateId,
        long instanceId)
    {
        // An unknown id leaves the cell as it was.
        if (HouseDecorTemplate.GetById(templateId) is not { } decor)
            return;
        cell.decorInfo?.Initialize(game, gameView, templateId);
        cell.costButton?.Initialize(game, gameView, decor.GetCost(game.houseManager));
        cell.anchorAnimated?.AddOrRemoveChild(decor.isAnimated);
        Refresh(game, gameView, cell);
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseDecorCell cell)
    {
        if (cell.TemplateId == null)
            return;
        // Counts the pieces free for the house in view, which can differ from the number owned.
        cell.ownedCountText?.Text = Stock.Free(game, cell.TemplateId, gameView.GetHouseType()).ToString(CultureInfo.InvariantCulture);
        cell.anchorAlert?.AddOrRemoveChild(!game.GetHouseDecorSeen(cell.TemplateId));
    }
}
