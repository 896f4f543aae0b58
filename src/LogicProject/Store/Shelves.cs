/*
 * Builds the store's data from the offer rows and tells when that data is out of date. LayOut
 * first resets the daily counts and drops ended offers, then fills every shelf anew. Always fills
 * shelves with sets that have no end, During those that take start and end from a running event;
 * both build their sets with Fill and leave out sets without offers. IsOld compares the finished
 * layout with the day, the events and the cooldowns, mostly by way of createdAt.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Lays out what is for sale now: anew each day, and when a market opens or closes.</summary>
internal static class Shelves
{
    private const long DaySec = 86400;

    /// <summary>
    /// Without an active live event, the comparison with its null startAt is false and doesn't
    /// count. A cooldown counts only if it ended after the layout was made: with createdAt 1000 and
    /// cdUntil 1500, the layout is old from 1500 on, but one made at 1500 is not. For the merge,
    /// festival and pet shelves, a mismatch either way counts: sets without their event, or the
    /// event without sets.
    /// </summary>
    internal static bool IsOld(BaseGame game) => game.storeManager.tolStoreData is not { } store
        || store.createdAt < DayBegan(game) || store.createdAt < LiveEventDef.GetActive()?.startAt
        || store.GetAllOfferSets().Any(sets => Array.Exists(sets ?? [], set => Array.Exists(set.offers!, o => o.cdSec > 0 && o.cdUntil > store.createdAt && o.cdUntil <= ServerTime.Unix)))
        || HasAny(store.mergeOfferSets) != (MergeEventDef.GetActive() != null) || HasAny(store.festOfferSets) != (Festival.Festivals.Running(game) != null) || HasAny(store.petOfferSets) != Pets.PetRaising.IsKnown(game)
        || Array.Exists(store.limitedTimeOffers ?? [], static set => set is TolSpecialOfferSet running && running.IsExpired());

    internal static TolStoreData LayOut(BaseGame game)
    {
        StartDay(game);
        ForgetWhatIsOver(game.storeManager);
        // Shelves whose event isn't running get an empty array. Only limitedTimeOffers adds the
        // event's start to its offer IDs, so row "a" becomes "a@1000" for an event that starts at
        // 1000, and each run has IDs of its own.
        return new TolStoreData
        {
            createdAt = ServerTime.Unix,
            permanentOffers = Always(game, nameof(TolStoreData.permanentOffers)),
            limitedTimeOffers = During(game, nameof(TolStoreData.limitedTimeOffers), LiveEventDef.GetActive(), "@" + LiveEventDef.GetActive()?.startAt),
            gemOfferSets = Always(game, nameof(TolStoreData.gemOfferSets)),
            coinsOfferSets = Always(game, nameof(TolStoreData.coinsOfferSets)),
            lootboxOfferSets = Always(game, nameof(TolStoreData.lootboxOfferSets)),
            skipItsOffers = Always(game, nameof(TolStoreData.skipItsOffers)),
            voucherOfferSets = Always(game, nameof(TolStoreData.voucherOfferSets)),
            cashOfferSets = Always(game, nameof(TolStoreData.cashOfferSets)),
            mergeEnergySets = Always(game, nameof(TolStoreData.mergeEnergySets)),
            mergeOfferSets = During(game, nameof(TolStoreData.mergeOfferSets), MergeEventDef.GetActive(), ""),
            mergeOutfitAndSpawnerSets = MergeEventDef.GetActive() != null ? Always(game, nameof(TolStoreData.mergeOutfitAndSpawnerSets)) : [],
            festDailySets = Festival.Festivals.Running(game) != null ? Always(game, nameof(TolStoreData.festDailySets)) : [],
            festOfferSets = Festival.Festivals.Running(game) != null ? Always(game, nameof(TolStoreData.festOfferSets)) : [],
            tolSpecialOfferSets = During(game, nameof(TolStoreData.tolSpecialOfferSets), Festival.Festivals.Running(game), ""),
            petDailySets = Pets.PetRaising.IsKnown(game) ? Always(game, nameof(TolStoreData.petDailySets)) : [],
            petOfferSets = Pets.PetRaising.IsKnown(game) ? Always(game, nameof(TolStoreData.petOfferSets)) : [],
        };
    }

    /// <summary>Offers of a market never come back; what was noted about them goes with them.</summary>
    private static void ForgetWhatIsOver(StoreManager store)
    {
        // FindAll puts the matches in a new list, so the loop doesn't depend on activeOffers
        // staying unchanged while statuses are removed.
        foreach (TolSpecialOfferStatus over in store.activeOffers.FindAll(static o => o.expireAt < ServerTime.Unix))
        {
            store.RemoveOfferStatus(over.offerId);
            store.lastOfferPopupAt.Remove(over.offerId);
            store.expiredOffers.Remove(over.offerId);
        }
    }

    private static bool HasAny(TolSpecialOfferSetBase[]? sets) => sets is { Length: > 0 };

    /// <summary>
    /// Counts back from the next reset: if that is at 200000, the day began at 113600.
    /// </summary>
    private static long DayBegan(BaseGame game) => game.GetNextDailyPurchaseResetAt() - DaySec;

    private static void StartDay(BaseGame game)
    {
        // The time of the last reset is set to now below, so further layouts on the same day stop
        // here and keep the counts.
        if (game.storeManager.lastDailyPurchaseResetAt >= DayBegan(game))
            return;
        game.storeManager.dailyPurchaseCount.Clear();
        game.storeManager.lastDailyPurchaseResetAt = ServerTime.Unix;
    }

    private static TolSpecialOfferSetBase[] Always(BaseGame game, string shelf) =>
        [.. OfferRow.SetsOf(shelf).Select(rows => Fill(game, new TolSpecialOfferSetBase(), rows, "")).Where(static set => set.offers!.Length > 0)];

    /// <summary>What is there as long as an event runs. Each event brings its offers anew, whatever became of them in an earlier one.</summary>
    private static TolSpecialOfferSetBase[] During(BaseGame game, string shelf, ScheduledDef? running, string suffix) => running == null ? [] :
    [
        .. OfferRow.SetsOf(shelf).Select(rows => Fill(
            ForgetBefore(game, running, rows), new TolSpecialOfferSet { start = DateTimeOffset.FromUnixTimeSeconds(running.startAt), end = DateTimeOffset.FromUnixTimeSeconds(running.endAt) }, rows, suffix))
            .Where(static set => set.offers!.Length > 0),
    ];

    /// <summary>
    /// Removes notes older than the event's start. With a start of 1000, a note of 900 goes and one
    /// of 1200 stays; a missing one defaults to the start and is left alone. Returning the game
    /// lets During pass this call as an argument to Fill, so the notes are gone before Fill reads
    /// them.
    /// </summary>
    private static BaseGame ForgetBefore(BaseGame game, ScheduledDef running, IEnumerable<OfferRow> rows)
    {
        foreach (OfferRow row in rows)
            foreach (Dictionary<string, long> noted in new[] { game.storeManager.expiredOffers, game.storeManager.lastOfferPopupAt })
                if (noted.GetValueOrDefault(row.Id, running.startAt) < running.startAt)
                    noted.Remove(row.Id);
        return game;
    }

    private static TolSpecialOfferSetBase Fill(BaseGame game, TolSpecialOfferSetBase set, IGrouping<string, OfferRow> rows, string suffix)
    {
        set.id = rows.Key;
        set.name = new StringParamLoc("Shop/" + rows.Key);
        // One offer with a popup time above 0 is enough to make the whole set seen. The suffix is
        // part of the lookup, so a new run of a live event starts as new.
        set.isNewState = rows.Any(row => game.storeManager.GetLastPopupAt(row.Id + suffix) > 0) ? TolSpecialOfferNewState.Seen : TolSpecialOfferNewState.New;
        // Rows for which For gives null are dropped here; a set left empty by this is filtered out
        // by the caller.
        set.offers = [.. rows.Select(row => row.For(game, row.Id + suffix)).OfType<TolSpecialOffer>()];
        return set;
    }
}
