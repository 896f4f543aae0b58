/*
 * Opens the race's shop panel and fills its cell with a header, the stamp card and a counter for
 * each offer. UIRaceEventViewExt calls Open from its store button.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>The race's shop, with its boxes of clothes and the stamp card.</summary>
public static class StoreItemRaceSetCellExt
{
    private const string Clothes = "Outfits";

    internal static void Open(BaseGame game, BaseGameView gameView)
    {
        // Without store data, or without a set of this id, no panel opens.
        if (Array.Find(game.storeManager.tolStoreData?.lootboxOfferSets ?? [], static set => set.id == Clothes) is { } clothes)
            Panel.Open<UIRaceStallView>("race/stall", panel => panel.Initialize(game, gameView, clothes));
    }

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemRaceSetCell cell, TolSpecialOfferSetBase offerSet)
    {
        cell.HeaderLabel?.Text = ScriptLocalization.Race.Stall;
        cell.ProgressbarView!.Initialize(game, gameView);
        // Stops at the shorter of the two arrays, so that neither spare cells nor spare offers are
        // indexed out of range.
        for (int i = 0; i < Math.Min(cell.offerCells.Length, offerSet.offers!.Length); i++)
            cell.offerCells[i]!.GameObject.GetComponentInChildren<StoreItemPriceFlyUpReciever>()?.Initialize(game, gameView,
                offerSet.offers[i].buy?[0]);
    }
}
