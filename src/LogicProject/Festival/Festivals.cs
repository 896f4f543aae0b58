using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Festival;

/// <summary>The festivals, one in each month. Each has a currency of its own (tokens) and a room to furnish with it.</summary>
internal static class Festivals
{
    internal const int FromGarden = 7;

    private const string Finished = "RoomFinished";
    private const int TokensForGem = 20;

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    /// <summary>The festival that the player takes part in, if it is still running; otherwise null.</summary>
    internal static FestivalDef? Running(BaseGame game) => Latest(game) is { } festival && festival.IsActive() ? festival : null;

    /// <summary>The last festival that the player took part in, running or over; null before the first one.</summary>
    internal static FestivalDef? Latest(BaseGame game) => FestivalDef.GetById(game.festivalManager.eventId);

    internal static string RoomOf(FestivalDef festival) => festival.eventType + "HouseTemplate";

    /// <summary>Name of the sprite for the festival's tokens, such as "festival/winter".</summary>
    internal static string TokenPicture(BaseGame game) =>
        "festival/" + Latest(game)!.eventType.ToString()["Seasonal".Length..].ToLowerInvariant();

    internal static void Begin(HouseGame game, FestivalDef festival)
    {
        string old = game.festivalManager.eventId ?? "";
        game.festivalManager.ResetToNewEvent(festival.id);
        game.festivalManager.bearCurrency.cdStartAt = ServerTime.Unix;
        game.SetHouse(HouseType.Festival, Houses.Wishes.Build(game, HouseType.Festival, RoomOf(festival)));
        game.ModelEventFestivalChanged.Invoke(EventDataPool.instance.GetModelEventFestivalChangedData(old, festival.id));
    }

    /// <summary>
    /// Whether the player's tokens, plus <paramref name="moreTokens"/>, can buy a piece that the festival's room still lacks.
    /// </summary>
    internal static bool CanBuySomething(BaseGame game, int moreTokens = 0) => Latest(game) != null
        && game.houseManager.GetHouse(HouseType.Festival) is { } room
        && Houses.Wishes.Missing(room)
        .Any(id => HouseDecorTemplate.GetById(id)!.GetCost(game.houseManager) is { } cost
            && cost.dropCount <= game.GetResourceCount(cost.specType) + moreTokens);

    /// <summary>
    /// What the player receives for a number of tokens: the tokens, or gems once the festival is over and tokens can't buy anything.
    /// </summary>
    internal static LootChest Worth(BaseGame game, int tokens) => Latest(game) is { } festival
        && (festival.IsActive() || CanBuySomething(game, tokens))
        ? new LootChest(festival.eventType.ToFestivalCurrency(), new IdleNum(tokens))
        : Change(tokens);

    internal static LootChest Change(int tokens) => LootChest.ChestGems(Math.Max(1, tokens / TokensForGem));

    /// <summary>Takes all tokens from the player and returns how many there were.</summary>
    internal static int TakePurse(HouseGame game)
    {
        if (Latest(game)?.eventType.ToFestivalCurrency() is not { } token || game.GetResourceCount(token) is not { isZero: false } all)
            return 0;
        game.ModifyResourceCount(token, IdleNum.zero - all, AnalyticsSource.Festival_MinigameReward);
        return (int)all.Standard();
    }

    /// <summary>
    /// Grants the reward for a fully furnished room, once per festival; returns nothing while a piece is missing. If the player has the
    /// festival's dress already, or the festival is over, a key to a box of clothes replaces the dress.
    /// </summary>
    internal static LootChest[] GrantRoomReward(HouseGame game)
    {
        if (Latest(game) is not { eventType: var type } || game.houseManager.GetHouse(HouseType.Festival) is not { } room
            || Houses.Wishes.Missing(room).Any() || game.festivalManager.GetDataStoreValue(Finished, false))
            return [];
        game.festivalManager.SetDataStoreValue(Finished, true);
        var dress = LootChest.ChestSkin(type + "SkinTemplate", type.ToString());
        LootChest[] thanks =
        [
            LootChest.ChestGems(30), LootChest.ChestHeart(new IdleNum(5)),
            Running(game) == null || Skins.IsWorn(game, dress) ? LootChest.ChestLootboxKeyOutfitLarge(1) : dress
        ];
        foreach (LootChest chest in thanks)
            game.GrantLoot(chest, AnalyticsSource.Festival_DecorUnlock, Finished);
        return thanks;
    }
}
