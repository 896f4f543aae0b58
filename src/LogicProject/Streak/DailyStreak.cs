using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Streak;

/// <summary>
/// The number of days in a row on which the player has played. If days are missed, the streak is kept until the player repairs it or starts
/// over.
/// </summary>
internal static class DailyStreak
{
    private const string TeaOffer = "StreakRepair";
    private const int Week = 7, MostCharges = 2;
    internal const long DaySec = 86400;

    /// <summary>Start of the current game day, in Unix seconds.</summary>
    internal static long Today => ServerTimeSubManager.startOfDayInLA.ToUnixTimeSeconds();

    internal static long Tomorrow => Today + DaySec;

    /// <summary>Returns how many days were missed since the last counted visit. Undecided days don't count.</summary>
    internal static int DaysMissed(DailyStreakManager streak)
    {
        if (streak.lastOpenDayStart == 0)
            return 0;
        long last = LastVisit(streak), missed = (Today - last) / DaySec - 1;
        foreach (DailyStreakHistoryEntry entry in streak.markHistory)
            if (entry.mark == DailyStreakDayMark.None && entry.dayStart > last && entry.dayStart < Today)
                missed--;
        return (int)Math.Max(0, missed);
    }

    /// <summary>
    /// Whether days were missed, so that the player has to decide about the streak. A streak of a single day just starts again, because
    /// there is nothing to lose.
    /// </summary>
    internal static bool IsBroken(DailyStreakManager streak) => streak.curStreakDay > 1 && DaysMissed(streak) > 0;

    /// <summary>Counts today's visit. Returns false if it was already counted, or if the streak is broken.</summary>
    internal static bool Visit(GardenGame game)
    {
        DailyStreakManager streak = game.dailyStreakManager;
        bool isCounted = streak.lastOpenDayStart >= Today && !StoredTime.IsWrong(streak.lastOpenDayStart);
        if (!isCounted && IsBroken(streak) && !IsUndecided(streak, Today))
            streak.markHistory.Add(new DailyStreakHistoryEntry(Today, DailyStreakDayMark.None));
        if (isCounted || IsBroken(streak))
            return false;
        if (DaysMissed(streak) > 0)
            BeginAnew(game);
        else
            Advance(game, streak.curStreakDay + 1, brokenFrom: 0);
        return true;
    }

    internal static void StartOver(GardenGame game)
    {
        if (IsBroken(game.dailyStreakManager))
            BeginAnew(game);
    }

    private static void BeginAnew(GardenGame game)
    {
        MarkGap(game.dailyStreakManager, DailyStreakDayMark.Skipped);
        game.dailyStreakManager.daysWithoutBreak = 0;
        Advance(game, 1, brokenFrom: game.dailyStreakManager.curStreakDay);
    }

    /// <summary>
    /// Whether the player has played on a day without deciding about the broken streak. Such a day has an entry without a mark.
    /// </summary>
    internal static bool IsUndecided(DailyStreakManager streak, long dayStart) =>
        streak.markHistory.Exists(entry => entry.dayStart == dayStart && entry.mark == DailyStreakDayMark.None);

    internal static DailyStreakDayMark MarkOf(DailyStreakManager streak, long dayStart)
    {
        foreach (DailyStreakHistoryEntry entry in streak.markHistory)
            if (entry.dayStart == dayStart)
                return entry.mark;
        return DailyStreakDayMark.None;
    }

    /// <summary>
    /// The price for repairing the streak. Each of the player's patches repairs one missed day for free. If a single day is left, it costs
    /// a tea break, if one is available; otherwise, each day that is left costs gems.
    /// </summary>
    internal static LootChest RepairPrice(BaseGame game) =>
        DaysWithoutPatch(game.dailyStreakManager) == 1 && TeaBreak.IsReady(game, TeaOffer) ? TeaBreak.Price(TeaOffer)
            : LootChest.ChestGems(BoostRow.All[TeaOffer].GemCost * DaysWithoutPatch(game.dailyStreakManager));

    internal static int DaysWithoutPatch(DailyStreakManager streak) => Math.Max(0, DaysMissed(streak) - streak.repairCharges);

    internal static void Repair(GardenLogicContext context)
    {
        if (IsBroken(context.Game.dailyStreakManager))
            Payment.Pay(context, RepairPrice(context.Game), AnalyticsSource.DailyStreak_Repair, "StreakRepair", error =>
            {
                if (error == null && IsBroken(context.Game.dailyStreakManager))
                    Patch(context.Game);
            });
    }

    /// <summary>Repairs the streak with patches only. Returns false if there aren't enough.</summary>
    internal static bool UseCharge(GardenGame game)
    {
        if (!IsBroken(game.dailyStreakManager) || DaysWithoutPatch(game.dailyStreakManager) > 0)
            return false;
        Patch(game);
        return true;
    }

    private static void Patch(GardenGame game)
    {
        game.dailyStreakManager.repairCharges -= Math.Min(game.dailyStreakManager.repairCharges, DaysMissed(game.dailyStreakManager));
        Mend(game);
    }

    internal static void Mend(GardenGame game)
    {
        DailyStreakManager streak = game.dailyStreakManager;
        MarkGap(streak, DailyStreakDayMark.Repaired);
        Advance(game, streak.curStreakDay + 1, brokenFrom: 0);
    }

    private static void Advance(GardenGame game, int day, int brokenFrom)
    {
        DailyStreakManager streak = game.dailyStreakManager;
        int old = streak.curStreakDay;
        (streak.curStreakDay, streak.lastOpenDayStart) = (day, Today);
        if (++streak.daysWithoutBreak % Week == 0)
            streak.repairCharges = Math.Min(MostCharges, streak.repairCharges + 1);
        Mark(streak, Today, DailyStreakDayMark.Visited);
        GardenIncome.Of(game).Invalidate();
        game.GrantLoot(LootChest.ChestGems(StreakTable.Gems(day)), AnalyticsSource.StartGrant, "DailyStreak");
        game.ModelEventDailyStreakChanged.Invoke(
            EventDataPool.instance.GetModelEventDailyStreakChangedData(old, day, StreakTable.GoldProfitPct(old),
                StreakTable.GoldProfitPct(day), brokenFrom));
    }

    /// <summary>
    /// Returns the start of the last visited day. On a computer whose date is weeks behind, <see cref="Visit"/> stores an earlier day, but
    /// the marks of the later ones remain.
    /// </summary>
    private static long LastVisit(DailyStreakManager streak)
    {
        long last = streak.lastOpenDayStart;
        foreach (DailyStreakHistoryEntry entry in streak.markHistory)
            if (entry.mark == DailyStreakDayMark.Visited && entry.dayStart <= Today)
                last = Math.Max(last, entry.dayStart);
        return last;
    }

    /// <summary>
    /// Marks the days between the last counted visit and today as skipped or repaired, and those on which the player has played as visited.
    /// Leaves out days more than four weeks ago, because their marks aren't kept.
    /// </summary>
    private static void MarkGap(DailyStreakManager streak, DailyStreakDayMark mark)
    {
        for (long day = Math.Max(LastVisit(streak) + DaySec, Today - 4 * Week * DaySec); day < Today; day += DaySec)
            Mark(streak, day, IsUndecided(streak, day) ? DailyStreakDayMark.Visited : mark);
    }

    private static void Mark(DailyStreakManager streak, long dayStart, DailyStreakDayMark mark)
    {
        streak.markHistory.RemoveAll(e => e.dayStart == dayStart || e.dayStart < dayStart - 4 * Week * DaySec);
        streak.markHistory.Add(new DailyStreakHistoryEntry(dayStart, mark));
    }
}
