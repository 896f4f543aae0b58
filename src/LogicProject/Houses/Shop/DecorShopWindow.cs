/*
 * Turns the shop's rows into a flat list and draws its cells. Fill must run first: it marks each
 * header with a null id and keeps the header texts in a second list, and FillCell uses both to
 * tell headers from pieces.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Fills the furniture shop's list: for each set a header, then its pieces.</summary>
internal static class DecorShopWindow
{
    internal static void Fill(HouseGame game, UIHouseDecorScroller list)
    {
        list.DecorShopRowIds.Clear();
        list.DecorShopHeaderTerms.Clear();
        foreach ((string header, string[] row) in DecorShop.Rows(game))
        {
            list.DecorShopHeaderTerms.Add(header);
            list.DecorShopRowIds.AddRange([null, .. row]);
        }
    }

    internal static void FillCell(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, GridCell cell, int dataIndex)
    {
        if (list.DecorShopRowIds[dataIndex] is not { } id)
        {
            // The header's index is the count of nulls up to and including this row, less one:
            // with null, a, b, null, c, row 3 gives 2 - 1 = 1.
            int header = list.DecorShopRowIds.Take(dataIndex + 1).Count(static row => row == null) - 1;
            cell.GameObject.GetComponentInChildren<Label>()?.Text = CommonUtil.LString(list.DecorShopHeaderTerms[header]);
            return;
        }
        var piece = (UIHouseDecorCell)cell;
        piece.Initialize(game, gameView, list.HouseCategory, id);
        piece.onClick = list.onDecorClick;
        piece.costButton?.Initialize(game, gameView, DecorShop.PriceOf(game, id));
        (piece as UIDecorShopDecorCell)?.ApplyShopState();
    }
}
