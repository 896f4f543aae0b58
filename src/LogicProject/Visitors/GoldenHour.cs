namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The golden hour, a boost that doubles all gold for 15 minutes. Heart perks improve it. The player's first one is free.
/// </summary>
internal static class GoldenHour
{
    private const double LongestSec = 4 * 3600;

    internal static bool IsReady(BaseGame game) => IsPresent(game) || TeaBreak.IsReady(game, Boosts.GoldenHour);

    /// <summary>Whether the player can start a golden hour now and pays for it with a tea break. The very first one is free.</summary>
    internal static bool IsPaidWithTea(BaseGame game) => !IsPresent(game) && IsReady(game) && !IsFull(game);

    /// <summary>Duration of a golden hour in seconds, including the player's heart perks.</summary>
    internal static double Sec(BaseGame game) =>
        BoostRow.All[Boosts.GoldenHour].DurationSec * HeartPerks.Of(game, SpecType.Perk_AdBoostSecMul);

    internal static bool IsFull(BaseGame game) => Boosts.SecLeft(game, Boosts.GoldenHour) + Sec(game) > LongestSec;

    private static bool IsPresent(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.AdBoostUsed, 0) == 0;

    /// <summary>Starts the golden hour, or extends one that is running. It applies to all gardens.</summary>
    internal static void Request(BaseGame game, Action<string, Action<AdViewState>> takeBreak, Action<bool>? done = null)
    {
        if (IsFull(game))
        {
            // The added time would exceed the limit: refuse now, before the player takes a tea break for it.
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
