using Tolvane.Merrowdale.Buff;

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

    internal static double SecLeft(BaseGame game, string boost) => Math.Max(0, game.metaPerksManager.GetPerk(PerkId)?.GetVar(boost, 0.0) - PlayClock.Now(game) ?? 0);

    /// <summary>Visitors' boosts count through the garden's stats, which tell everybody of the change; the garden says when a boost is over.</summary>
    internal static void Follow(GardenGame game, BuffManager buffs)
    {
        Follow(game, buffs, HarvestSpd, IdleStatsType.HarvestSpdMul);
        Follow(game, buffs, MvSpd, IdleStatsType.StaffMvSpdMul);
        Follow(game, buffs, GoldenHour, null);
    }

    private static void Follow(GardenGame game, BuffManager buffs, string boost, IdleStatsType? type)
    {
        bool isRunning = IsRunning(game, boost);
        if (type is { } stat && game.idleStatsManager.GetOrAdd(stat).GetValue() is var now && (isRunning ? new IdleNum(BoostRow.All[boost].Value) : IdleNum.one) is var wanted && now != wanted)
            game.idleStatsManager.Multiply(stat, wanted / now);
        if (buffs.Follow(boost, isRunning) && !isRunning)
            View.Panel.Say("Toast/BoostOver", CommonUtil.LString("Boost/" + boost));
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

/// <summary>How long the player has played in all their life, in seconds.</summary>
internal static class PlayClock
{
    internal static double Now(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.ActivePlaySec, 0.0);

    /// <summary>Written past the model's own way, which would tell everybody four times a second.</summary>
    internal static void Advance(BaseGame game, double sec) => game.playerStatsManager.SetPlayerStat(PlayerStat.ActivePlaySec, Now(game) + sec);
}
