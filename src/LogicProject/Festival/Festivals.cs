using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Festival;

/// <summary>A month's festival: its own money, and a room to furnish with it.</summary>
internal static class Festivals
{
    private const string Finished = "RoomFinished", Closed = "Closed";
    private const int FromGarden = 7;

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    /// <summary>The festival that the player is in.</summary>
    internal static FestivalDef? Running(BaseGame game) => Latest(game) is { } festival && festival.IsActive() ? festival : null;

    /// <summary>The one whose money the player has, even when it is over.</summary>
    internal static FestivalDef? Latest(BaseGame game) => FestivalDef.GetById(game.festivalManager.eventId);

    internal static string RoomOf(FestivalDef festival) => festival.eventType + "HouseTemplate";

    /// <summary>"festival/winter" and the others.</summary>
    internal static string TokenPicture(BaseGame game) => "festival/" + Latest(game)!.eventType.ToString()["Seasonal".Length..].ToLowerInvariant();

    internal static void Begin(HouseGame game, FestivalDef festival)
    {
        string old = game.festivalManager.eventId ?? "";
        game.festivalManager.ResetToNewEvent(festival.id);
        game.festivalManager.bearCurrency.cdStartAt = ServerTime.Unix;
        game.SetHouse(HouseType.Festival, Houses.Wishes.Build(game, HouseType.Festival, RoomOf(festival)));
        game.ModelEventFestivalChanged.Invoke(EventDataPool.instance.GetModelEventFestivalChangedData(old, festival.id));
    }

    // The room.

    internal static bool CanBuySomething(HouseGame game) => Latest(game) != null && game.houseManager.GetHouse(HouseType.Festival) is { } room
        && Houses.Wishes.Missing(room).Any(id => game.IsHaveEnough(HouseDecorTemplate.GetById(id)!.GetCost(game.houseManager)!));

    /// <summary>Thanks for the whole room, once a festival; none while a piece is missing.</summary>
    internal static LootChest[] Thank(HouseGame game)
    {
        if (Latest(game) is not { eventType: var type } || game.houseManager.GetHouse(HouseType.Festival) is not { } room || Houses.Wishes.Missing(room).Any() || game.festivalManager.GetDataStoreValue(Finished, false))
            return [];
        game.festivalManager.SetDataStoreValue(Finished, true);
        LootChest[] thanks = [LootChest.ChestGems(30), LootChest.ChestHeart(new IdleNum(5)), LootChest.ChestSkin(type + "SkinTemplate", type.ToString())];
        foreach (LootChest chest in thanks)
            game.GrantLoot(chest, AnalyticsSource.Festival_DecorUnlock, Finished);
        return thanks;
    }

    // The end: what is left of the money may still buy a piece. The next festival waits as long as this is so.

    internal static bool IsLastChance(HouseGame game) => OverlaySubView.instance?.GetOpenedOverlay<UIFestivalEventView>() is { IsLastChance: true }
        || Latest(game)?.IsActive() == false && !game.festivalManager.GetDataStoreValue(Closed, false) && CanBuySomething(game);

    internal static void EndLastChance(HouseGame game) => game.festivalManager.SetDataStoreValue(Closed, true);
}
