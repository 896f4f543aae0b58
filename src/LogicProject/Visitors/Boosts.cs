using Lantern;
using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Model;

/// <summary>Boosts that run for a while of play: they wait while the game is closed.</summary>
internal static class Boosts
{
    internal const string GoldenHour = "AdBoost", HarvestSpd = "HarvestSpd", MvSpd = "MvSpd";

    /// <summary>Tea keeps the little ones up.</summary>
    internal const string WideAwake = "WideAwake";

    internal const double AwakeMinutes = 30;

    private const string PerkId = "Boosts";

    internal static bool IsRunning(BaseGame game, string boost) => SecLeft(game, boost) > 0;

    internal static double SecLeft(BaseGame game, string boost) =>
        Math.Max(0, game.metaPerksManager.GetPerk(PerkId)?.GetVar(boost, 0.0) - PlayClock.Now(game) ?? 0);

    /// <summary>Seconds only when they matter: a clock that ticks for hours on end makes nobody calm.</summary>
    internal static string TimeLeft(BaseGame game, string boost) =>
        TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(SecLeft(game, boost)), TimeUtil.TimeSpanFormat.Mixed);

    /// <summary>
    /// Visitors' boosts and shared perks count through the garden's stats, which tell everybody of the change; the garden says when a boost
    /// is over.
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

    /// <summary>How much faster everybody picks and walks, as long as it lasts.</summary>
    internal static double Picking(GardenGame game) => Get(game, IdleStatsType.HarvestSpdMul);

    internal static double Walking(GardenGame game) => Get(game, IdleStatsType.StaffMvSpdMul);

    /// <summary>Mama Bear keeps pace: nobody hurries only to stand in line.</summary>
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

    /// <summary>After a cup nobody sleeps, for those whose hearts have bought it.</summary>
    internal static void KeepAwake(BaseGame game)
    {
        if (HeartPerks.Of(game, SpecType.Perk_AdNoHibernate) * AwakeMinutes * 60 is > 0 and var sec)
            Extend(game, WideAwake, sec, sec);
    }

    /// <summary>Adds time to what is left, up to a limit.</summary>
    internal static void Extend(BaseGame game, string boost, double sec, double maxSec) =>
        game.metaPerksManager.GetOrAddPerk(PerkId).SetVar(boost, PlayClock.Now(game) + Math.Min(SecLeft(game, boost) + sec, maxSec));
}

/// <summary>How long the player has played in all their life, in seconds. An open window alone is no play.</summary>
internal static class PlayClock
{
    internal static double Now(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.ActivePlaySec, 0.0);

    /// <summary>Written past the model's own way, which would tell everybody four times a second.</summary>
    internal static void Advance(BaseGame game, double sec)
    {
        if (Presence.IsAnybodyThere)
            game.playerStatsManager.SetPlayerStat(PlayerStat.ActivePlaySec, Now(game) + sec);
    }
}
