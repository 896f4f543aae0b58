namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// The daily furniture offers: three pieces of one style, and three of one kind or, now and then, of a past festival. No piece is offered
/// twice on a day, and those that were offered longest ago come first.
/// </summary>
internal static class DecorShop
{
    private const int PiecesOfSet = 3, FestivalEvery = 4;

    private static CatalogBaseHouseTemplate Catalogue => (CatalogBaseHouseTemplate)HouseTemplate.GetById("CatalogHouseTemplate")!;

    internal static long NextWindowAt(BaseGame game) => game.GetNextDailyPurchaseResetAt();

    internal static string WindowId(BaseGame game) => NextWindowAt(game).ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Whether there are offers that the player has not seen yet.</summary>
    internal static bool IsFresh(BaseGame game) => game.dailyDecorShopManager.lastOpenedWindowId != WindowId(game);

    internal static void RefreshOffers(BaseGame game)
    {
        DailyDecorShopManager shop = game.dailyDecorShopManager;
        string window = WindowId(game);
        if (shop.offersWindowId == window)
            return;
        shop.offersWindowId = window;
        shop.SetWindowOffers(Draw(game, shop.GetOrCreateGenManager(), window));
        // Replace the price of pieces from past festivals by honey, because the player can't earn their currency any more.
        foreach (string piece in shop.GetWindowOfferIds().Where(Catalogue.IsOldFestivalItem))
            shop.SetCostOverride(piece, new LootChest(SpecType.Honey, HouseDecorTemplate.GetById(piece)!.cost!.dropCount));
    }

    internal static LootChest PriceOf(BaseGame game, string decorId) =>
        game.dailyDecorShopManager.GetCostOverride(decorId) ?? HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager)!;

    /// <summary>The offers in rows, each with the name of the style, kind or festival that it belongs to.</summary>
    internal static IEnumerable<(string Header, string[] Pieces)> Rows(BaseGame game)
    {
        DailyDecorGenManager memory = game.dailyDecorShopManager.GetOrCreateGenManager();
        return game.dailyDecorShopManager.GetWindowOfferIds().Chunk(PiecesOfSet).Zip(KindsOf(memory), (row, kind) => (HeaderOf(
            Array.Find(Catalogue.GetSets(kind),
                set => memory.GetSetTimesSinceLastPicked(kind, set.id) == 0 && Array.TrueForAll(row, set.decorIds.Contains))), row));
    }

    private static string HeaderOf(CatalogGroup? set) => set switch
    {
        { type: CatalogGroupType.General } => "HouseDecorTag/" + set.id,
        { type: CatalogGroupType.Specific } => "HouseDecorSubType/" + set.id,
        { } => "Festival/" + set.id,
        null => "House/AllKinds",
    };

    /// <summary>
    /// Returns the type of set for each of today's two rows. A style (General) comes second, because the second row must not repeat pieces
    /// of the first, and styles have enough others.
    /// </summary>
    private static CatalogGroupType[] KindsOf(DailyDecorGenManager memory) =>
        [memory.isFestivalHeavy ? CatalogGroupType.Festival : CatalogGroupType.Specific, CatalogGroupType.General];

    /// <summary>Picks the style, kind or festival that was offered longest ago.</summary>
    internal static string DrawSet(BaseGame game, DailyDecorGenManager memory, CatalogGroupType type)
    {
        string[] all = [.. Catalogue.GetSets(type).Select(static set => set.id)];
        string picked = LongestAgo(game, all, set => memory.GetSetTimesSinceLastPicked(type, set), 1)[0];
        memory.MarkSetsPicked(type, all, new HashSet<string> { picked });
        return picked;
    }

    /// <summary>Picks the pieces that were offered longest ago.</summary>
    internal static string[] DrawPieces(BaseGame game, DailyDecorGenManager memory, string setId, IEnumerable<string> except, int count)
    {
        CatalogGroup set = Catalogue.GetGroupById(setId)!;
        string[] pieces = [.. set.decorIds.Except(except)];
        string[] shown = LongestAgo(game, pieces, piece => memory.GetDecorTimesSinceLastPicked(setId, piece),
            set.dailyStoreMax == CatalogGroup.NO_DAILY_STORE_MAX ? count : Math.Min(count, set.dailyStoreMax));
        memory.MarkDecorsPicked(setId, pieces, shown.ToHashSet());
        return shown;
    }

    private static List<string> Draw(BaseGame game, DailyDecorGenManager memory, string window)
    {
        (memory.mixWindowId, memory.isFestivalHeavy) = (window, !memory.isFestivalHeavy && game.rng.Range(0, FestivalEvery) == 0);
        List<string> drawn = [];
        foreach (CatalogGroupType type in KindsOf(memory))
            drawn.AddRange(DrawPieces(game, memory, DrawSet(game, memory, type), drawn, PiecesOfSet));
        return drawn;
    }

    private static string[] LongestAgo(BaseGame game, string[] candidates, Func<string, int> timesSince, int count) =>
        [.. candidates.Select(id => (Id: id, Times: timesSince(id), Chance: game.rng.Range(0, int.MaxValue)))
            .OrderByDescending(static c => c.Times).ThenBy(static c => c.Chance).Take(count).Select(static c => c.Id)];
}
