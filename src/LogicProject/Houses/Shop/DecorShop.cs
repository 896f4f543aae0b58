namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// The shop window of the day: a few pieces of two styles, the same for the whole day, and each once. What was not shown for long
/// comes first, so that everything gets its turn.
/// </summary>
internal static class DecorShop
{
    private const int Styles = 2, PiecesOfStyle = 3;

    private static readonly HouseDecorTags[] styles = [.. Enum.GetValues<HouseDecorTags>().Where(static tag => tag != HouseDecorTags.None)];

    internal static long NextWindowAt(BaseGame game) => game.GetNextDailyPurchaseResetAt();

    internal static string WindowId(BaseGame game) => NextWindowAt(game).ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>There is something that the player has not seen yet.</summary>
    internal static bool IsFresh(BaseGame game) => game.dailyDecorShopManager.lastOpenedWindowId != WindowId(game);

    internal static void Dress(BaseGame game)
    {
        DailyDecorShopManager shop = game.dailyDecorShopManager;
        string window = WindowId(game);
        if (shop.offersWindowId == window)
            return;
        shop.offersWindowId = window;
        shop.SetWindowOffers(Draw(game, shop.GetOrCreateGenManager()));
    }

    internal static LootChest PriceOf(BaseGame game, string decorId) =>
        game.dailyDecorShopManager.GetCostOverride(decorId) ?? HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager)!;

    /// <summary>Styles that were not shown for long.</summary>
    internal static string[] DrawStyles(BaseGame game, DailyDecorGenManager memory, int count)
    {
        string[] all = [.. styles.Select(static style => style.ToString())];
        string[] picked = LongestAgo(game, all, style => memory.GetSetTimesSinceLastPicked(CatalogGroupType.General, style), count);
        memory.MarkSetsPicked(CatalogGroupType.General, all, picked.ToHashSet());
        return picked;
    }

    /// <summary>Pieces of a style that were not shown for long.</summary>
    internal static string[] DrawPieces(BaseGame game, DailyDecorGenManager memory, string style, IEnumerable<string> except, int count)
    {
        string[] pieces = [.. Pieces(Enum.Parse<HouseDecorTags>(style)).Except(except)];
        string[] shown = LongestAgo(game, pieces, piece => memory.GetDecorTimesSinceLastPicked(style, piece), count);
        memory.MarkDecorsPicked(style, pieces, shown.ToHashSet());
        return shown;
    }

    private static List<string> Draw(BaseGame game, DailyDecorGenManager memory)
    {
        List<string> drawn = [];
        foreach (string style in DrawStyles(game, memory, Styles))
            drawn.AddRange(DrawPieces(game, memory, style, drawn, PiecesOfStyle));
        return drawn;
    }

    private static IEnumerable<string> Pieces(HouseDecorTags style) =>
        Stock.SoldAllYear.Where(d => d.decorTag.HasFlag(style) && d.decorType != HouseDecorType.None).Select(static d => d.templateId);

    private static string[] LongestAgo(BaseGame game, string[] candidates, Func<string, int> timesSince, int count) =>
        [.. candidates.Select(id => (Id: id, Times: timesSince(id), Chance: game.rng.Range(0, int.MaxValue))).OrderByDescending(static c => c.Times).ThenBy(static c => c.Chance).Take(count).Select(static c => c.Id)];
}
