using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Merge;

/// <summary>
/// The school's coins buy furniture. When school is out and some would still buy a piece, the shop opens once more before the next
/// school takes the coins away, however long the player was gone.
/// </summary>
internal static class SchoolShop
{
    /// <summary>Shows all that the coins buy.</summary>
    internal const string Room = "MagicSchoolHouseTemplate";

    private const string Closed = "ShopClosed";

    /// <summary>The coins would buy something that the player doesn't have yet.</summary>
    internal static bool HasSomething(HouseGame game) => Array.Exists(HouseTemplate.GetById(Room)!.decorCount!, piece => !IsOwned(game, piece.key) && game.IsHaveEnough(Price(piece.key)));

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

    private static LootChest Price(string decorId) => HouseDecorTemplate.GetById(decorId)!.cost!;
}
