using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>A quarter of an hour in which everything pays more. The first one of a player's life is a present.</summary>
internal static class GoldenHour
{
    private const double LongestSec = 4 * 3600;

    internal static bool IsReady(GardenGame game) => IsPresent(game) || TeaBreak.IsReady(game, Boosts.GoldenHour);

    /// <summary>How long one lasts for this player.</summary>
    internal static double Sec(GardenGame game) => BoostRow.All[Boosts.GoldenHour].DurationSec * HeartPerks.Of(game, SpecType.Perk_AdBoostSecMul);

    private static bool IsPresent(GardenGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.AdBoostUsed, 0) == 0;

    internal static void Request(GardenLogicContext context)
    {
        if (IsPresent(context.Game))
            Begin(context.Game);
        else
            context.Ai.ShowAd(Boosts.GoldenHour, state =>
            {
                if (state == AdViewState.Success)
                    Begin(context.Game);
            });
    }

    private static void Begin(GardenGame game)
    {
        Boosts.Extend(game, Boosts.GoldenHour, Sec(game), LongestSec);
        GardenIncome.Of(game).Invalidate();
        game.ModifyPlayerStatInt(PlayerStat.AdBoostUsed, 1);
    }
}
