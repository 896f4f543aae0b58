using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Merge;

/// <summary>The school's coins buy furniture.</summary>
internal static class SchoolShop
{
    /// <summary>What the coins buy, one room after the other.</summary>
    private static readonly string[] rooms =
    [
        "MagicSchoolHouseTemplate", "SchoolParlourHouseTemplate", "SchoolPantryHouseTemplate", "SchoolHallHouseTemplate"
    ];

    /// <summary>The first that isn't complete. Whoever has them all sees another with each school.</summary>
    internal static string Room(HouseGame game) => Array.Find(rooms, room => Array.Exists(Pieces(room), piece => !IsOwned(game, piece.key)))
        ?? rooms[(MergeEventDef.GetById(game.mergeEventManager.eventId)?.houseIndex ?? 0) % rooms.Length];

    /// <summary>The coins would buy something that the player doesn't have yet.</summary>
    internal static bool HasSomething(HouseGame game) =>
        Array.Exists(Pieces(Room(game)), piece => !IsOwned(game, piece.key) && game.IsHaveEnough(Price(piece.key)));

    internal static bool IsOwned(HouseGame game, string decorId) => game.houseManager.GetHouseDecorOwnedCount(decorId) > 0;

    internal static void Buy(HouseGame game, string decorId)
    {
        if (IsOwned(game, decorId) || !game.IsHaveEnough(Price(decorId)))
            return;
        game.mergeEventManager.IncMergeEventPurchaseCount(decorId);
        DecorPurchase.HandOver(game, decorId, Price(decorId), AnalyticsSource.Store_DecorSeries);
        // The shelves are looked over when the coins change.
        game.ConsumeCost(Price(decorId), AnalyticsSource.Store_DecorSeries);
        Audio.AudioTrigger.PlaySound("level_up");
    }

    internal static StringIntPair[] Pieces(string room) => HouseTemplate.GetById(room)!.decorCount!;

    private static LootChest Price(string decorId) => HouseDecorTemplate.GetById(decorId)!.cost!;
}
