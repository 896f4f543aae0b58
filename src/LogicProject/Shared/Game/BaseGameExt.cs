namespace Tolvane.Merrowdale.Model;

/// <summary>What is the same in every mode.</summary>
public static partial class BaseGameExt
{
    private static readonly TimeSpan newDayAt = TimeSpan.FromHours(7);

    /// <summary>Hearts are for what is new: the second sofa brings none.</summary>
    public static int GetHouseDecorUnlockHearts(BaseGame game, string houseDecorId) =>
        HouseDecorTemplate.GetById(houseDecorId) is { } decor && game.houseManager.GetHouseDecorOwnedCount(houseDecorId) == 0 ? decor.unlockHeart : 0;

    public static IdleNum GetPlayerOwnCount(BaseGame game, LootChest chest) => Belongings.Count(game, chest);

    /// <summary>All that comes anew each day comes at the same hour.</summary>
    public static long GetNextDailyPurchaseResetAt(BaseGame game)
    {
        DateTimeOffset now = DateTimeOffset.FromUnixTimeSeconds(ServerTime.Unix), today = new(now.UtcDateTime.Date + newDayAt, TimeSpan.Zero);
        return (now < today ? today : today.AddDays(1)).ToUnixTimeSeconds();
    }
}
