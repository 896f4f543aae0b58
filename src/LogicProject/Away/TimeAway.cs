using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Away;

/// <summary>
/// What the bears earn while the player is away. A time stamp in the save is updated during play, so the absence is measured correctly even
/// after a crash.
/// </summary>
internal static class TimeAway
{
    private const string LastSeen = "LastSeen", LastSeenIdle = "LastSeenIdle", PassedSec = "AwayPassed", UnpaidSec = "AwayUnpaid";

    internal static void Stamp(GardenGame game)
    {
        game.persistVarsManager.SetVar(LastSeen, (double)ServerTime.Unix);
        game.persistVarsManager.SetVar(LastSeenIdle, IdleSec(game));
    }

    /// <summary>
    /// Seconds since the time stamp in the save was last updated; negative if the backend's clock was set back since then.
    /// </summary>
    internal static long SecSinceStamp(GardenGame game) =>
        ServerTime.Unix - (long)game.persistVarsManager.GetVar(LastSeen, (double)ServerTime.Unix);

    /// <summary>Seconds since the player was last in this garden; a very large number if the player has never been there.</summary>
    internal static double SecSinceSeen(GardenGame game) => ServerTime.Unix - game.persistVarsManager.GetVar(LastSeen, 0.0);

    /// <summary>Adds the time since the last time stamp to the seconds that are still to be paid.</summary>
    internal static void AddPassedTime(GardenGame game)
    {
        long gap = SecSinceStamp(game);
        if (gap > 0)
        {
            game.persistVarsManager.SetVar(PassedSec, game.persistVarsManager.GetVar(PassedSec, 0.0) + gap);
            Zeal.RaiseFromAfar(game, SecPlayedElsewhere(game, gap));
        }
        Stamp(game);
    }

    /// <summary>
    /// Seconds that the player has played in an event's garden since the main garden's last time stamp: the gap minus the time without
    /// play (the increase of IdleSec). Zero for an event's garden itself, and for saves from older versions, which lack LastSeenIdle.
    /// </summary>
    private static double SecPlayedElsewhere(GardenGame game, long gap) => game is LTEGardenGame ? 0
        : Math.Clamp(gap - (IdleSec(game) - game.persistVarsManager.GetVar(LastSeenIdle, double.NegativeInfinity)), 0, gap);

    private static double IdleSec(GardenGame game) => ServerTime.Unix - PlayClock.Now(game);

    /// <summary>Returns the seconds that are still to be paid and resets them. The caller must pay for them.</summary>
    internal static long TakePassed(GardenGame game)
    {
        var sec = (long)game.persistVarsManager.GetVar(PassedSec, 0.0);
        game.persistVarsManager.SetVar(PassedSec, 0.0);
        return sec;
    }

    /// <summary>
    /// Seconds of absence whose reward the player has not claimed yet; saved, because the game may be closed before that.
    /// </summary>
    internal static long Unpaid(GardenGame game) => (long)game.persistVarsManager.GetVar(UnpaidSec, 0.0);

    internal static void SetUnpaid(GardenGame game, long sec) => game.persistVarsManager.SetVar(UnpaidSec, (double)sec);

    internal static double LongestPaidSec(GardenGame game) => Rules.AfkCapSec * HeartPerks.Of(game, SpecType.Perk_AfkSecMul);

    internal static IdleNum GoldFor(GardenGame game, long sec, double playedSec = 0) =>
        IdleNumUtil.RoundBelow1K(GardenIncome.Of(game).Rate * Zeal.WorkedSec(game, Math.Min(sec, LongestPaidSec(game)),
            HeartPerks.Of(game, SpecType.Perk_AfkValueMul) * Keepsakes.AwayGold(game), playedSec));

    /// <summary>The gold that the player would get on coming back now, including that of an absence that isn't paid yet.</summary>
    internal static IdleNum GoldIfBackNow(GardenGame game)
    {
        long gap = Math.Max(0, SecSinceStamp(game));
        return GoldFor(game, Unpaid(game) + gap, SecPlayedElsewhere(game, gap));
    }

    /// <summary>Seconds of absence after which the reward reaches the given amount of gold; infinity if it never does.</summary>
    internal static double SecFor(GardenGame game, IdleNum gold)
    {
        long least = 0, most = (long)LongestPaidSec(game);
        if (GoldFor(game, most) < gold)
            return double.PositiveInfinity;
        while (most - least > 1)
            if ((least + most) / 2 is var middle && GoldFor(game, middle) < gold)
                least = middle;
            else
                most = middle;
        return most;
    }

    internal static LootChest GemPrice => LootChest.ChestGems(BoostRow.All["AfkDouble"].GemCost);

    /// <summary>
    /// Whether the reward that costs gems is offered: only if it adds at least as much gold as the shop sells for the same gems, and the
    /// player can use it.
    /// </summary>
    internal static bool IsWorthGems(GardenGame game, IdleNum gold) =>
        gold * (Rules.AfkGemMul - 1) >= GardenIncome.Of(game).Rate * Rules.AfkGemWorthSec && GardenProgress.IsGoldOfUse(game, gold);

    /// <summary>Honey for the time away; none in an event's garden, because the bees live in the main garden.</summary>
    internal static IdleNum HoneyFor(GardenGame game, long sec) => game is LTEGardenGame ? IdleNum.zero :
        new(Math.Floor(Math.Min(sec, LongestPaidSec(game)) / 3600
            * (Rules.HoneyPerAwayHour * HeartPerks.Of(game, SpecType.Perk_HoneyHarvestMul) + Keepsakes.HoneyPerAwayHour(game))));
}
