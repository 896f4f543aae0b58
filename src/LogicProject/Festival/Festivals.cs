using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Festival;

/// <summary>A month's festival: its own money, a room to furnish with it, and a baker who comes by with cookies.</summary>
internal static class Festivals
{
    internal const int MostGuests = 4;

    private const string Finished = "RoomFinished";
    private const int FromGarden = 3, MostPutAside = 60, SecForOne = 300;
    private const long GuestEverySec = 4 * 3600;

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    /// <summary>The festival that the player is in.</summary>
    internal static FestivalDef? Running(BaseGame game) => FestivalDef.GetById(game.festivalManager.eventId) is { } festival && festival.IsActive() ? festival : null;

    internal static string RoomOf(FestivalDef festival) => festival.eventType + "HouseTemplate";

    internal static void Begin(HouseGame game, FestivalDef festival)
    {
        string old = game.festivalManager.eventId ?? "";
        game.festivalManager.ResetToNewEvent(festival.id);
        game.festivalManager.bearCurrency.cdStartAt = ServerTime.Unix;
        game.SetHouse(HouseType.Festival, Houses.Wishes.Build(game, HouseType.Festival, RoomOf(festival)));
        game.ModelEventFestivalChanged.Invoke(EventDataPool.instance.GetModelEventFestivalChangedData(old, festival.id));
    }

    // What Mama Bear puts aside.

    internal static int PutAside(BaseGame game) =>
        game.festivalManager.bearCurrency.cdStartAt < 0 ? 0 : (int)Math.Clamp((ServerTime.Unix - game.festivalManager.bearCurrency.cdStartAt) / SecForOne, 0, MostPutAside);

    internal static float PutAsidePart(BaseGame game) => PutAside(game) / (float)MostPutAside;

    internal static void TakeWhatWasPutAside(HouseGame game)
    {
        if (Running(game) is not { } festival || PutAside(game) is not (> 0 and var count))
            return;
        game.festivalManager.bearCurrency.cdStartAt = ServerTime.Unix;
        game.GrantLoot(new LootChest(festival.eventType.ToFestivalCurrency(), new IdleNum(count)), AnalyticsSource.Festival_BearClaim, festival.id);
    }

    // The baker.

    internal static void RefillGuest(BaseGame game)
    {
        FestSpecialGuestManager guest = game.festivalManager.specialGuest;
        if (guest.charges >= MostGuests || ServerTime.Unix < guest.chargeCDStartAt + GuestEverySec)
            return;
        guest.charges++;
        guest.chargeCDStartAt = ServerTime.Unix;
    }

    internal static bool UseGuest(BaseGame game)
    {
        FestSpecialGuestManager guest = game.festivalManager.specialGuest;
        if (guest.charges <= 0)
            return false;
        if (guest.charges-- == MostGuests)
            guest.chargeCDStartAt = ServerTime.Unix;
        return true;
    }

    internal static TimeSpan UntilGuest(BaseGame game) => TimeSpan.FromSeconds(Math.Max(0, game.festivalManager.specialGuest.chargeCDStartAt + GuestEverySec - ServerTime.Unix));

    // The room.

    internal static bool CanBuySomething(HouseGame game) => Running(game) != null && game.houseManager.GetHouse(HouseType.Festival) is { } room
        && Houses.Wishes.Missing(room).Any(id => game.IsHaveEnough(HouseDecorTemplate.GetById(id)!.GetCost(game.houseManager)!));

    /// <summary>Thanks for the whole room, once a festival; none while a piece is missing.</summary>
    internal static LootChest[] Thank(HouseGame game)
    {
        if (Running(game) == null || game.houseManager.GetHouse(HouseType.Festival) is not { } room || Houses.Wishes.Missing(room).Any() || game.festivalManager.GetDataStoreValue(Finished, false))
            return [];
        game.festivalManager.SetDataStoreValue(Finished, true);
        FestivalType type = Running(game)!.eventType;
        LootChest[] thanks = [LootChest.ChestGems(30), LootChest.ChestHeart(new IdleNum(5)), LootChest.ChestSkin(type + "SkinTemplate", type.ToString())];
        foreach (LootChest chest in thanks)
            game.GrantLoot(chest, AnalyticsSource.Festival_DecorUnlock, Finished);
        return thanks;
    }
}
