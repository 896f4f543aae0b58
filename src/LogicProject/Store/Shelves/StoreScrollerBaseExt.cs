/*
 * Keeps the headers and offers of a shop list as rows in one flat list, CellDatas, and shows them
 * in grid cells. Fill rebuilds the rows from the store data, FillCell shows one row in a cell, and
 * Redraw either rebuilds the whole list or updates the visible cards. Data indexes count headers
 * too, and hold only until the next Fill.
 */
using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Common behaviour of <see cref="StoreScroller"/> and <see cref="StoreOfferScroller"/>, the shop's lists of offers. Each set of offers has
/// a header, followed by its offers.
/// </summary>
public static class StoreScrollerBaseExt
{
    private static readonly Vector2 anyPlace = new(0, 0.5f);

    public static void OnPostInitialize(BaseGame game, BaseGameView gameView, StoreScrollerBase list)
    {
        if (list.StartOfferId != null && list.GetDataIndexByOfferId(list.StartOfferId) is >= 0 and var index)
            list.enhancedGrid!.JumpTo(index, anyPlace);
        // Cleared even if the offer was not found, so that a later run does not jump to it.
        list.StartOfferId = null;
    }

    /// <summary>
    /// Headers take up indexes but never match: with a set of two offers followed by a set of one,
    /// the last offer is at 4. Returns -1 if no row has the ID.
    /// </summary>
    public static int GetDataIndexByOfferId(this StoreScrollerBase list, string offerId) =>
        list.CellDatas.FindIndex(row => row is TolSpecialOffer offer && offer.id == offerId);

    public static EnhancedGridCell? GetCellByOfferId(this StoreScrollerBase list, string offerId) =>
        list.GetActiveCells().OfType<StoreItemCell>().FirstOrDefault(cell => cell.Offer?.id == offerId);

    /// <summary>
    /// Falls back to the position of the list itself if no active card shows the offer.
    /// </summary>
    public static Vector2 GetScreenPosByOfferId(BaseGame game, BaseGameView gameView, StoreScrollerBase list, string offerId) =>
        ((RectTransform)((Component?)list.GetCellByOfferId(offerId) ?? list).Transform).GetScreenPos();

    internal static void Fill(BaseGame game, StoreScrollerBase list)
    {
        list.CellDatas.Clear();
        foreach (TolSpecialOfferSetBase set in game.storeManager.tolStoreData?.GetOffersByType(list.OfferType)?.SelectMany(static sets =>
            sets) ?? [])
        {
            list.CellDatas.Add(set);
            list.CellDatas.AddRange(set.offers!);
        }
    }

    /// <summary>Updates the visible cards. Rebuilds the whole list only if it no longer contains the same offers.</summary>
    internal static void Redraw(BaseGame game, BaseGameView gameView, StoreScrollerBase list)
    {
        // Copies the IDs now, because Fill clears and refills the same list.
        List<string> before = [.. list.CellDatas.Select(IdOf)];
        Fill(game, list);
        if (!before.SequenceEqual(list.CellDatas.Select(IdOf)))
        {
            list.OnInitialize(isDelayLoad: false, isKeepPosition: true);
            return;
        }
        // The IDs and their order are unchanged, so the lookup finds a row for each visible card,
        // which then takes the offer object that Fill has just added.
        foreach (GridCell cell in list.GetActiveCells())
            if (cell is StoreItemCell { Offer: { } shown } card)
                card.Initialize(game, gameView, (TolSpecialOffer)list.CellDatas[list.GetDataIndexByOfferId(shown.id)]);

        static string IdOf(object row) => (row as TolSpecialOffer)?.id ?? ((TolSpecialOfferSetBase)row).id;
    }

    internal static void FillCell(BaseGame game, BaseGameView gameView, StoreScrollerBase list, GridCell cell, int dataIndex)
    {
        if (list.CellDatas[dataIndex] is TolSpecialOfferSetBase set)
            cell.GameObject.GetComponentInChildren<Label>()!.Text = set is TolSpecialOfferSet running
                ? new StringParamLoc("Shop/Until", set.name, TimeLeft.Of(running.end - ServerTime.Utc))
                : set.name;
        else
            ((StoreItemCell)cell).Initialize(game, gameView, (TolSpecialOffer)list.CellDatas[dataIndex]);
    }
}
