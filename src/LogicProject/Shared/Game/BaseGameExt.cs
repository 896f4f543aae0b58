namespace Tolvane.Merrowdale.Model;

/// <summary>Rules that all modes of the game share.</summary>
public static partial class BaseGameExt
{
    /// <summary>Number of hearts that the player gets with a piece of decor. Only the first piece of a kind brings any.</summary>
    public static int GetHouseDecorUnlockHearts(BaseGame game, string houseDecorId) =>
        HouseDecorTemplate.GetById(houseDecorId) is { } decor && game.houseManager.GetHouseDecorOwnedCount(houseDecorId) == 0
            ? decor.unlockHeart
            : 0;

    public static IdleNum GetPlayerOwnCount(this BaseGame game, LootChest chest) => Belongings.Count(game, chest);

    /// <summary>
    /// Whether the player can pay the price or, if it is a condition such as a number of completed quests, meets it. Always false in
    /// <see cref="AvatarGame"/>, where the player changes the bears' looks and nothing has a price.
    /// </summary>
    public static bool IsHaveEnough(this BaseGame game, LootChest price) => game is not AvatarGame && price.specType switch
    {
        SpecType.None => true,
        SpecType.IAP_PRODUCT => Store.Counter.CanPay(price),
        SpecType.WatchAd => TeaBreak.CanHave(game, price.dropType ?? ""),
        var kind when Conditions.Has(kind) => Conditions.IsMet(game, price),
        _ => game.GetPlayerOwnCount(price) >= price.dropCount,
    };

    /// <summary>Unix time of the next daily reset. All daily features use the same hour.</summary>
    public static long GetNextDailyPurchaseResetAt(BaseGame game) => Streak.DailyStreak.Tomorrow;
}
