namespace Tolvane.Merrowdale.AI;

/// <summary>A boost that doubles all gold for 15 minutes; heart perks improve it. The first one is free.</summary>
internal static class GoldenHour
{
    private const double LongestSec = 4 * 3600;

    internal static bool IsReady(BaseGame game) => IsPresent(game) || TeaBreak.IsReady(game, Boosts.GoldenHour);

    /// <summary>Whether the next one costs a tea break: it isn't the free first one, and its time doesn't exceed the limit.</summary>
    internal static bool IsPaidWithTea(BaseGame game) => !IsPresent(game) && IsReady(game) && !IsFull(game);

    /// <summary>How many seconds one lasts for this player.</summary>
    internal static double Sec(BaseGame game) =>
        BoostRow.All[Boosts.GoldenHour].DurationSec * HeartPerks.Of(game, SpecType.Perk_AdBoostSecMul);

    internal static bool IsFull(BaseGame game) => Boosts.SecLeft(game, Boosts.GoldenHour) + Sec(game) > LongestSec;

    private static bool IsPresent(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.AdBoostUsed, 0) == 0;

    /// <summary>Starts or extends the golden hour. It works in all gardens, wherever the player asks for it.</summary>
    internal static void Request(BaseGame game, Action<string, Action<AdViewState>> takeBreak, Action<bool>? done = null)
    {
        if (IsFull(game))
        {
            // The time would exceed the limit, so no tea break is used up.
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
