using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Away;

/// <summary>What the bears earn while nobody looks. The time stamp is written while playing: no good-bye is needed.</summary>
internal static class TimeAway
{
    private const string LastSeen = "LastSeen", LastSeenIdle = "LastSeenIdle", PassedSec = "AwayPassed", UnpaidSec = "AwayUnpaid";

    internal static void Stamp(GardenGame game)
    {
        game.persistVarsManager.SetVar(LastSeen, (double)ServerTime.Unix);
        game.persistVarsManager.SetVar(LastSeenIdle, IdleSec(game));
    }

    /// <summary>Seconds since the last stamp; less than none where a shared backend's clock was set right.</summary>
    internal static long SecSinceStamp(GardenGame game) =>
        ServerTime.Unix - (long)game.persistVarsManager.GetVar(LastSeen, (double)ServerTime.Unix);

    /// <summary>How long nobody was in this garden; for ever before the first time.</summary>
    internal static double SecSinceSeen(GardenGame game) => ServerTime.Unix - game.persistVarsManager.GetVar(LastSeen, 0.0);

    /// <summary>After the game was closed, or the computer slept: puts aside what has passed.</summary>
    internal static void LookAtClock(GardenGame game)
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
    /// While the player is in a race's garden, the one at home rests. Kept is how long nobody played: an older game goes on at home without
    /// keeping it, and that play must not count as play elsewhere.
    /// </summary>
    private static double SecPlayedElsewhere(GardenGame game, long gap) => game is LTEGardenGame ? 0
        : Math.Clamp(gap - (IdleSec(game) - game.persistVarsManager.GetVar(LastSeenIdle, double.NegativeInfinity)), 0, gap);

    private static double IdleSec(GardenGame game) => ServerTime.Unix - PlayClock.Now(game);

    /// <summary>The seconds that were put aside. Whoever takes them pays for them.</summary>
    internal static long TakePassed(GardenGame game)
    {
        var sec = (long)game.persistVarsManager.GetVar(PassedSec, 0.0);
        game.persistVarsManager.SetVar(PassedSec, 0.0);
        return sec;
    }

    /// <summary>Seconds whose chest nobody has opened yet: the game may end before.</summary>
    internal static long Unpaid(GardenGame game) => (long)game.persistVarsManager.GetVar(UnpaidSec, 0.0);

    internal static void SetUnpaid(GardenGame game, long sec) => game.persistVarsManager.SetVar(UnpaidSec, (double)sec);

    internal static double LongestPaidSec(GardenGame game) => Rules.AfkCapSec * HeartPerks.Of(game, SpecType.Perk_AfkSecMul);

    internal static IdleNum GoldFor(GardenGame game, long sec) => IdleNumUtil.RoundBelow1K(GardenIncome.Of(game).Rate
        * Zeal.WorkedSec(game, Math.Min(sec, LongestPaidSec(game)),
            HeartPerks.Of(game, SpecType.Perk_AfkValueMul) * Keepsakes.AwayGold(game)));

    /// <summary>After how long that much lies in the chest; for ever where it is full before.</summary>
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

    /// <summary>Gems are asked for only where they bring as much as in the shop.</summary>
    internal static bool IsWorthGems(GardenGame game, IdleNum gold) =>
        gold * (Rules.AfkGemMul - 1) >= GardenIncome.Of(game).Rate * Rules.AfkGemWorthSec;

    /// <summary>The bees live at home.</summary>
    internal static IdleNum HoneyFor(GardenGame game, long sec) => game is LTEGardenGame ? IdleNum.zero :
        new(Math.Floor(Math.Min(sec, LongestPaidSec(game)) / 3600
            * (Rules.HoneyPerAwayHour * HeartPerks.Of(game, SpecType.Perk_HoneyHarvestMul) + Keepsakes.HoneyPerAwayHour(game))));
}
