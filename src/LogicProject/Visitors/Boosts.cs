using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Model;

/// <summary>Boosts that last for some minutes. Their time only passes while the player is playing.</summary>
internal static class Boosts
{
    internal const string GoldenHour = "AdBoost", HarvestSpd = "HarvestSpd", MvSpd = "MvSpd";

    /// <summary>ID of the boost that keeps the little bears awake after a tea break.</summary>
    internal const string WideAwake = "WideAwake";

    internal const double AwakeMinutes = 30;

    private const string PerkId = "Boosts";

    internal static bool IsRunning(BaseGame game, string boost) => SecLeft(game, boost) > 0;

    internal static double SecLeft(BaseGame game, string boost) =>
        Math.Max(0, game.metaPerksManager.GetPerk(PerkId)?.GetVar(boost, 0.0) - PlayClock.Now(game) ?? 0);

    /// <summary>
    /// The remaining time of a boost, as text. Shows seconds only in the last hour, so that longer times don't change every second.
    /// </summary>
    internal static string TimeLeft(BaseGame game, string boost) =>
        TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(SecLeft(game, boost)), TimeUtil.TimeSpanFormat.Mixed);

    /// <summary>
    /// Applies the boosts and the perks from <see cref="SharedPerks"/> to the garden's stats. Shows a message when a boost has ended.
    /// </summary>
    internal static void Follow(GardenGame game, BuffManager buffs)
    {
        Set(game, IdleStatsType.HarvestSpdMul, Factor(game, HarvestSpd) * SharedPerks.Factor(game, SpecType.Perk_Crop_HarvestSpd));
        Set(game, IdleStatsType.StaffMvSpdMul, Factor(game, MvSpd));
        Set(game, IdleStatsType.MvSpdMul, SharedPerks.Factor(game, SpecType.Perk_MvSpd));
        foreach (string boost in (ReadOnlySpan<string>)[HarvestSpd, MvSpd, GoldenHour])
            if (buffs.Follow(boost, IsRunning(game, boost)) && !IsRunning(game, boost))
                View.Panel.Say("Toast/BoostOver", CommonUtil.LString("Boost/" + boost));
    }

    /// <summary>Factor for harvest speed from the boosts and shared perks that are active now.</summary>
    internal static double Picking(GardenGame game) => Get(game, IdleStatsType.HarvestSpdMul);

    internal static double Walking(GardenGame game) => Get(game, IdleStatsType.StaffMvSpdMul);

    /// <summary>
    /// Factor by which Mama Bear empties the till faster. Grows with the gardeners' speed: otherwise, faster gardeners would only wait
    /// longer at a full till.
    /// </summary>
    internal static double Hurry(GardenGame game) => Picking(game) * Walking(game);

    private static double Get(GardenGame game, IdleStatsType stat) => game.idleStatsManager.GetOrAdd(stat).GetValue().Standard();

    private static IdleNum Factor(GardenGame game, string boost) =>
        IsRunning(game, boost) ? new IdleNum(BoostRow.All[boost].Value) : IdleNum.one;

    private static void Set(GardenGame game, IdleStatsType stat, IdleNum wanted)
    {
        IdleNum now = game.idleStatsManager.GetOrAdd(stat).GetValue();
        if (now == wanted)
            return;
        game.idleStatsManager.Multiply(stat, wanted / now);
        Income.GardenIncome.Of(game).Invalidate();
    }

    /// <summary>Called after a tea break: keeps the little bears awake for some time, if the player has the heart perk for it.</summary>
    internal static void KeepAwake(BaseGame game)
    {
        if (HeartPerks.Of(game, SpecType.Perk_AdNoHibernate) * AwakeMinutes * 60 is > 0 and var sec)
            Extend(game, WideAwake, sec, sec);
    }

    /// <summary>Adds seconds to the remaining time of a boost, up to a maximum.</summary>
    internal static void Extend(BaseGame game, string boost, double sec, double maxSec) =>
        game.metaPerksManager.GetOrAddPerk(PerkId).SetVar(boost, PlayClock.Now(game) + Math.Min(SecLeft(game, boost) + sec, maxSec));
}
