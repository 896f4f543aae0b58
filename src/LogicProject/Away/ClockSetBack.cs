using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.Away;

/// <summary>
/// Somebody played while the computer's clock ran ahead, and has set it right. Nothing can have begun later than now, and no wait is
/// longer than it ever is: otherwise tea, visitors and the day's presents would stay away until the wrong date comes.
/// </summary>
internal static class ClockSetBack
{
    internal static void Mend(GardenGame game)
    {
        long now = ServerTime.Unix;
        TeaBreak.LimitWaits(game);
        Limit(ref game.avatarManager.neighborInvCD, now + AvatarGardenAISubControllerExt.RestSec);
        if (game.avatarManager.invNeighborUntil.GetSecLeft() > AvatarGardenAISubControllerExt.LongestStaySec)
            game.avatarManager.invNeighborUntil = IdleTimer.Create(now, 0);
        Limit(ref game.avatarManager.bpGuestInvCD, now + SeasonGuest.AwaySec);
        Limit(ref game.storeManager.lastDailyPurchaseResetAt, now);
        Limit(ref game.battlePassManager.taskGeneratedAt, now);
        Limit(ref game.festivalManager.specialGuest.chargeCDStartAt, now);
        Limit(ref game.festivalManager.bearCurrency.cdStartAt, now);
        Limit(ref game.petEventManager.specialGuestManager.chargeCDStartAt, now);
        Limit(ref game.petEventManager.lastFloorCrateChargeReset, now);
        Limit(ref game.dailyStreakManager.lastOpenDayStart, DailyStreak.Today);
        game.dailyStreakManager.markHistory.RemoveAll(static e => e.dayStart > DailyStreak.Today);
    }

    private static void Limit(ref long time, long latest) => time = Math.Min(time, latest);
}
