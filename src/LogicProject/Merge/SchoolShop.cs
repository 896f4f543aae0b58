using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Merge;

/// <summary>The shop of the cooking school, which sells furniture for the school's coins.</summary>
internal static class SchoolShop
{
    /// <summary>The rooms whose furniture is sold, one after the other.</summary>
    private static readonly string[] rooms =
    [
        "MagicSchoolHouseTemplate", "SchoolParlourHouseTemplate", "SchoolPantryHouseTemplate", "SchoolHallHouseTemplate"
    ];

    /// <summary>
    /// The room whose furniture is sold now: the first that the player hasn't completed. Once all are complete, each event shows another
    /// one.
    /// </summary>
    internal static string Room(HouseGame game) => Array.Find(rooms, room => Array.Exists(Pieces(room), piece => !IsOwned(game, piece.key)))
        ?? rooms[(MergeEventDef.GetById(game.mergeEventManager.eventId)?.houseIndex ?? 0) % rooms.Length];

    /// <summary>Whether the player can afford a piece that they don't own yet.</summary>
    internal static bool HasSomething(HouseGame game) =>
        Array.Exists(Pieces(Room(game)), piece => !IsOwned(game, piece.key) && game.IsHaveEnough(Price(piece.key)));

    internal static bool IsOwned(HouseGame game, string decorId) => game.houseManager.GetHouseDecorOwnedCount(decorId) > 0;

    internal static void Buy(HouseGame game, string decorId)
    {
        if (IsOwned(game, decorId) || !game.IsHaveEnough(Price(decorId)))
            return;
        game.mergeEventManager.IncMergeEventPurchaseCount(decorId);
        DecorPurchase.HandOver(game, decorId, Price(decorId), AnalyticsSource.Store_DecorSeries);
        // Deduct the price last: the shop refreshes when the number of coins changes, and must then show the piece as owned.
        game.ConsumeCost(Price(decorId), AnalyticsSource.Store_DecorSeries);
        Audio.AudioTrigger.PlaySound("level_up");
    }

    internal static StringIntPair[] Pieces(string room) => HouseTemplate.GetById(room)!.decorCount!;

    private static LootChest Price(string decorId) => HouseDecorTemplate.GetById(decorId)!.cost!;
}
