using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.Away;

/// <summary>
/// Somebody has turned the computer's clock. Set forward, it pays nothing as long as the computer knows how long it has been on.
/// Otherwise they have played while it ran ahead, and have set it back. What came of that time stays, but does not come again:
/// the next absence passes as if it were shorter by up to a full chest, and the next new day brings nothing new. That is all that is
/// ever held against anybody, since most of those who set a clock right have done no wrong: nothing can have begun later than now, and no
/// wait is longer than it ever is.
/// </summary>
internal static class ClockSetBack
{
    private const string PerkId = "Clock", PaidUntil = "PaidUntil", HadDayAfter = "HadDayAfter", HadDay = "HadDay";

    /// <summary>The day's presents were taken before the clock was set back.</summary>
    internal static bool IsHad(BaseGame game, long dayStart) => Get(game, HadDay) == dayStart;

    /// <summary>The clock stood at that time, and is now earlier.</summary>
    internal static void Hold(GardenGame game, long from) =>
        Set(game, PaidUntil, Math.Min(Math.Max(Get(game, PaidUntil), from), ServerTime.Unix + (long)TimeAway.LongestPaidSec(game)));

    /// <summary>How many seconds of an absence count, of which so many have really gone by. Every wait goes on by those alone.</summary>
    internal static long Passed(GardenGame game, long since, long real)
    {
        long gone = ServerTime.Unix - since, longest = (long)TimeAway.LongestPaidSec(game), held = Math.Clamp(Get(game, PaidUntil) - since, 0, longest);
        // The new day has only come on the calendar.
        if (real < gone && since + real < DailyStreak.Today)
            Set(game, HadDayAfter, since);
        if (held == 0 && real >= gone)
            return gone;
        long passed = held == 0 ? real : Math.Max(0, Math.Min(real, longest) - held);
        MoveWaits(game, time => time + gone - passed);
        return passed;
    }

    internal static void Mend(GardenGame game)
    {
        if (Math.Max(game.dailyStreakManager.lastOpenDayStart, Math.Max(game.battlePassManager.taskGeneratedAt, game.storeManager.lastDailyPurchaseResetAt)) >= DailyStreak.Tomorrow)
            Set(game, HadDayAfter, DailyStreak.Today);
        DailyStreak.LeaveOutDaysToCome(game);
        MoveWaits(game, static time => time);
        if (game.avatarManager.invNeighborUntil.GetSecLeft() > AvatarGardenAISubControllerExt.LongestStaySec)
            game.avatarManager.invNeighborUntil = IdleTimer.Create(ServerTime.Unix, 0);
        Move(ref game.storeManager.lastDailyPurchaseResetAt, static time => time, ServerTime.Unix);
        Move(ref game.battlePassManager.taskGeneratedAt, static time => time, ServerTime.Unix);
        SkipDayThatWasHad(game);
    }

    /// <summary>Asked before anything new is laid out for the day.</summary>
    internal static void SkipDayThatWasHad(GardenGame game)
    {
        if (Get(game, HadDayAfter) is not (> 0 and var last) || last >= DailyStreak.Today)
            return;
        Set(game, HadDayAfter, 0);
        Set(game, HadDay, DailyStreak.Today);
        game.battlePassManager.taskGeneratedAt = game.storeManager.lastDailyPurchaseResetAt = ServerTime.Unix;
    }

    /// <summary>All that comes back after a while, each no later than it ever does.</summary>
    private static void MoveWaits(GardenGame game, Func<long, long> move)
    {
        long now = ServerTime.Unix;
        TeaBreak.MoveWaits(game, move);
        Move(ref game.adsManager.riCDUnix, move, now);
        Move(ref game.adsManager.crossPromoResetAt, move, now + TolAdsCrossPromoSubWorkerExt.DaySec);
        Move(ref game.avatarManager.neighborInvCD, move, now + AvatarGardenAISubControllerExt.RestSec);
        Move(ref game.avatarManager.bpGuestInvCD, move, now + SeasonGuest.AwaySec);
        Move(ref game.festivalManager.specialGuest.chargeCDStartAt, move, now);
        Move(ref game.festivalManager.bearCurrency.cdStartAt, move, now);
        Move(ref game.petEventManager.specialGuestManager.chargeCDStartAt, move, now);
        Move(ref game.petEventManager.lastFloorCrateChargeReset, move, now);
        PetGranny.MoveWait(game, time => Math.Min(move(time), now));
    }

    /// <summary>What has never begun stays so.</summary>
    private static void Move(ref long time, Func<long, long> move, long latest) => time = time <= 0 ? time : Math.Min(move(time), latest);

    private static long Get(BaseGame game, string name) => (long)(game.metaPerksManager.GetPerk(PerkId)?.GetVar(name, 0.0) ?? 0);

    private static void Set(BaseGame game, string name, long value) => game.metaPerksManager.GetOrAddPerk(PerkId).SetVar(name, (double)value);
}
