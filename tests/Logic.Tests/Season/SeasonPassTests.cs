using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Season;

public class SeasonPassTests
{
    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(60, 60, 100)]
    [InlineData(100, 0, 200)]
    [InlineData(299, 199, 200)]
    [InlineData(300, 200, 200)]
    [InlineData(450, 200, 200)]
    public void The_bar_counts_the_points_of_the_current_tier_and_stays_full_after_the_last(int points, int have, int need)
    {
        var season = new BattlePassDef
        {
            _cachedRewardTiers = [.. new[] { 0, 100, 300 }.Select(static req => BattlePassRewardTier.Create(req, null, null))]
        };
        Assert.Equal((have, need), SeasonPass.Progress(season, points));
    }
}
