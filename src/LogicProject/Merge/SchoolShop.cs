using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Merge;

/// <summary>
/// The school's coins buy furniture. When school is out and some would still buy a piece, the shop opens once more before the next
/// school takes the coins away, however long the player was gone.
/// </summary>
internal static class SchoolShop
{
    private const string Closed = "ShopClosed";

    /// <summary>What the coins buy, one room after the other.</summary>
    private static readonly string[] rooms = ["MagicSchoolHouseTemplate", "SchoolParlourHouseTemplate", "SchoolPantryHouseTemplate", "SchoolHallHouseTemplate"];

    /// <summary>The first that isn't complete. Whoever has them all sees another with each school.</summary>
    internal static string Room(HouseGame game) => Array.Find(rooms, room => Array.Exists(Pieces(room), piece => !IsOwned(game, piece.key)))
        ?? rooms[(MergeEventDef.GetById(game.mergeEventManager.eventId)?.houseIndex ?? 0) % rooms.Length];

    /// <summary>The coins would buy something that the player doesn't have yet.</summary>
    internal static bool HasSomething(HouseGame game) => Array.Exists(Pieces(Room(game)), piece => !IsOwned(game, piece.key) && game.IsHaveEnough(Price(piece.key)));

    internal static bool IsOwned(HouseGame game, string decorId) => game.houseManager.GetHouseDecorOwnedCount(decorId) > 0;

    internal static void Buy(HouseGame game, string decorId)
    {
        if (IsOwned(game, decorId) || !game.IsHaveEnough(Price(decorId)))
            return;
        game.mergeEventManager.IncMergeEventPurchaseCount(decorId);
        game.GrantLoot(new LootChest(SpecType.HouseDecor, IdleNum.one, decorId), AnalyticsSource.Store_DecorSeries);
        game.ConsumeCost(Price(decorId), AnalyticsSource.Store_DecorSeries);
        Audio.AudioTrigger.PlaySound("level_up");
    }

    /// <summary>The next school waits as long as this is so.</summary>
    internal static bool IsLastChance(HouseGame game) => OverlaySubView.instance?.GetOpenedOverlay<UIMergeEventStoreView>() is { IsLastChance: true }
        || MergeEventDef.GetById(game.mergeEventManager.eventId)?.IsActive() == false && !game.mergeEventManager.GetDataStoreValue(Closed, false) && HasSomething(game);

    internal static void OfferLastChance(HouseGame game, HouseGameView gameView)
    {
        if (Panel.IsFreeToOpen)
            Panel.Open<UIMergeEventStoreView>("merge/store", store => store.Initialize(game, gameView, game.mergeEventManager.eventId!, isLastChance: true));
    }

    internal static void Close(HouseGame game) => game.mergeEventManager.SetDataStoreValue(Closed, true);

    internal static StringIntPair[] Pieces(string room) => HouseTemplate.GetById(room)!.decorCount!;

    private static LootChest Price(string decorId) => HouseDecorTemplate.GetById(decorId)!.cost!;
}
