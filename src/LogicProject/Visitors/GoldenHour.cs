namespace Tolvane.Merrowdale.AI;

/// <summary>A quarter of an hour in which everything pays more. The first one of a player's life is a present.</summary>
internal static class GoldenHour
{
    private const double LongestSec = 4 * 3600;

    internal static bool IsReady(BaseGame game) => IsPresent(game) || TeaBreak.IsReady(game, Boosts.GoldenHour);

    /// <summary>The next one is poured at once: neither a present, nor more than the lantern holds.</summary>
    internal static bool IsPaidWithTea(BaseGame game) => !IsPresent(game) && IsReady(game) && !IsFull(game);

    /// <summary>How long one lasts for this player.</summary>
    internal static double Sec(BaseGame game) =>
        BoostRow.All[Boosts.GoldenHour].DurationSec * HeartPerks.Of(game, SpecType.Perk_AdBoostSecMul);

    internal static bool IsFull(BaseGame game) => Boosts.SecLeft(game, Boosts.GoldenHour) + Sec(game) > LongestSec;

    private static bool IsPresent(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.AdBoostUsed, 0) == 0;

    /// <summary>It counts in every garden of the player, wherever the tea was drunk.</summary>
    internal static void Request(BaseGame game, Action<string, Action<AdViewState>> takeBreak, Action<bool>? done = null)
    {
        if (IsFull(game))
        {
            // Nothing is poured that would run over.
            View.Panel.Say("Tea/LanternFull");
            done?.Invoke(false);
        }
        else if (IsPresent(game))
            Answer(AdViewState.Success);
        else
            takeBreak(Boosts.GoldenHour, Answer);

        void Answer(AdViewState state)
        {
            if (state == AdViewState.Success)
            {
                Boosts.Extend(game, Boosts.GoldenHour, Sec(game), LongestSec);
                game.ModifyPlayerStatInt(PlayerStat.AdBoostUsed, 1);
            }
            done?.Invoke(state == AdViewState.Success);
        }
    }
}
