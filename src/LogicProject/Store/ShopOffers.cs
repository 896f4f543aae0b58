using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>
/// Creates the shop's offers, leaving out those that are of no use to the player. This is repeated each day, when a limited set begins or
/// ends, and when other offers become useful.
/// </summary>
internal static class ShopOffers
{
    private const long DaySec = 86400;

    internal static bool NeedsUpdate(GardenGame game) => game.storeManager.tolStoreData is not { } store
        || !IsToday(game, store.createdAt) || store.createdAt < LiveEventDef.GetActive()?.startAt
        || store.GetAllOfferSets()
        .Any(sets => Array.Exists(sets ?? [],
            set => Array.Exists(set.offers!, o => o.cdSec > 0 && o.cdUntil > store.createdAt && o.cdUntil <= ServerTime.Unix)))
        || store.laidOutFor != (int)OfferUse.Now(game)
        || Array.Exists(store.limitedTimeOffers ?? [], static set => set is TolSpecialOfferSet running && running.IsExpired());

    internal static TolStoreData LayOut(GardenGame game)
    {
        StartDay(game);
        ForgetWhatIsOver(game.storeManager);
        return new TolStoreData
        {
            createdAt = ServerTime.Unix,
            laidOutFor = (int)OfferUse.Now(game),
            permanentOffers = Always(game, nameof(TolStoreData.permanentOffers)),
            limitedTimeOffers = During(game, nameof(TolStoreData.limitedTimeOffers), LiveEventDef.GetActive(),
                "@" + LiveEventDef.GetActive()?.startAt),
            gemOfferSets = Always(game, nameof(TolStoreData.gemOfferSets)),
            coinsOfferSets = Always(game, nameof(TolStoreData.coinsOfferSets)),
            lootboxOfferSets = Always(game, nameof(TolStoreData.lootboxOfferSets)),
            skipItsOffers = Always(game, nameof(TolStoreData.skipItsOffers)),
            voucherOfferSets = Always(game, nameof(TolStoreData.voucherOfferSets)),
            cashOfferSets = Always(game, nameof(TolStoreData.cashOfferSets)),
            mergeEnergySets = Always(game, nameof(TolStoreData.mergeEnergySets)),
            mergeOfferSets = During(game, nameof(TolStoreData.mergeOfferSets), Merge.School.Running(game), ""),
            mergeOutfitAndSpawnerSets = Always(game, nameof(TolStoreData.mergeOutfitAndSpawnerSets)),
            festDailySets = Always(game, nameof(TolStoreData.festDailySets)),
            festOfferSets = Always(game, nameof(TolStoreData.festOfferSets)),
            tolSpecialOfferSets = During(game, nameof(TolStoreData.tolSpecialOfferSets), Festival.Festivals.Running(game), ""),
            petDailySets = Always(game, nameof(TolStoreData.petDailySets)),
            petOfferSets = Always(game, nameof(TolStoreData.petOfferSets)),
        };
    }

    /// <summary>
    /// Removes the stored data about ended limited offers, and about offers whose pause after a purchase is over. A pause that has yet to
    /// begin was stored while the date was wrong.
    /// </summary>
    private static void ForgetWhatIsOver(StoreManager store)
    {
        foreach (TolSpecialOfferStatus over in store.activeOffers.FindAll(static o => o.expireAt < ServerTime.Unix
            || StoredTime.IsWrong(o.startAt)))
        {
            store.RemoveOfferStatus(over.offerId);
            store.lastOfferPopupAt.Remove(over.offerId);
            store.expiredOffers.Remove(over.offerId);
        }
    }

    private static long DayBegan(BaseGame game) => game.GetNextDailyPurchaseResetAt() - DaySec;

    /// <summary>Whether a stored time is between the start of the day and now. A later time was stored while the clock was wrong.</summary>
    private static bool IsToday(BaseGame game, long time) => time >= DayBegan(game) && time <= ServerTime.Unix;

    private static void StartDay(BaseGame game)
    {
        if (IsToday(game, game.storeManager.lastDailyPurchaseResetAt))
            return;
        game.storeManager.dailyPurchaseCount.Clear();
        game.storeManager.lastDailyPurchaseResetAt = ServerTime.Unix;
    }

    private static TolSpecialOfferSetBase[] Always(GardenGame game, string shelf) => !OfferUse.Now(game)
        .HasFlag(SalesOfEvents.EventOf(shelf)) ? [] :
        [.. OfferRow.SetsOf(shelf).Select(rows => Fill(game, new TolSpecialOfferSetBase(), rows, ""))
            .Where(static set => set.offers!.Length > 0)];

    /// <summary>
    /// Returns the offers that exist only while an event runs. Deletes the stored times at which the player saw or declined them during an
    /// earlier event, so that they count as new again.
    /// </summary>
    private static TolSpecialOfferSetBase[] During(GardenGame game, string shelf, ScheduledDef? running, string suffix)
    {
        if (running == null)
            return [];
        foreach (OfferRow row in OfferRow.SetsOf(shelf).SelectMany(static rows => rows))
            foreach (Dictionary<string, long> noted in new[] { game.storeManager.expiredOffers, game.storeManager.lastOfferPopupAt })
                if (noted.GetValueOrDefault(row.Id, running.startAt) < running.startAt)
                    noted.Remove(row.Id);
        (DateTimeOffset start, DateTimeOffset end) = (DateTimeOffset.FromUnixTimeSeconds(running.startAt),
            DateTimeOffset.FromUnixTimeSeconds(running.endAt));
        return [.. OfferRow.SetsOf(shelf).Select(rows => Fill(game, new TolSpecialOfferSet { start = start, end = end }, rows, suffix))
            .Where(static set => set.offers!.Length > 0)];
    }

    private static TolSpecialOfferSetBase Fill(GardenGame game, TolSpecialOfferSetBase set, IGrouping<string, OfferRow> rows, string suffix)
    {
        set.id = rows.Key;
        set.name = new StringParamLoc("Shop/" + rows.Key);
        set.isNewState = rows.Any(row => game.storeManager.GetLastPopupAt(row.Id + suffix) > 0)
            ? TolSpecialOfferNewState.Seen
            : TolSpecialOfferNewState.New;
        set.offers = [.. rows.Select(row => row.For(game, row.Id + suffix)).OfType<TolSpecialOffer>().Where(offer => offer.IsOfUse(game))];
        return set;
    }
}
