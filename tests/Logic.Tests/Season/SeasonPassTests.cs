/*
 * Tests the progress bar of the season pass and the sale of tiers for gems. The bar is computed
 * from a small season made by hand, without a game. The sale runs through the controller in a new
 * game with the active season, and compares points and gems before and after.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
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
        // Tiers begin at 0, 100 and 300 points. With 299 points the bar shows 299 - 100 = 199 of
        // 300 - 100 = 200. From 300 on there is no next tier, so it stays at 200 of 200.
        var season = new BattlePassDef
        {
            _cachedRewardTiers = [.. new[] { 0, 100, 300 }.Select(static req => BattlePassRewardTier.Create(req, null, null))]
        };
        Assert.Equal((have, need), SeasonPass.Progress(season, points));
    }

    /// <summary>
    /// A full skip gives 100 points for 25 gems, or 4 points for each gem. From 2860 only 40 points
    /// are left up to 2900, which cost 10 gems. The single point left at 2899 still costs a whole
    /// gem.
    /// </summary>
    [Theory]
    [InlineData(60, 160, 25)]
    [InlineData(2799, 2899, 25)]
    [InlineData(2800, 2900, 25)]
    [InlineData(2860, 2900, 10)]
    [InlineData(2899, 2900, 1)]
    public void Skipping_a_tier_keeps_collected_points_and_sells_none_beyond_the_last_tier(int points, int pointsAfter, int gems)
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        BattlePassDef season = BattlePassDef.GetActive()!;
        (game.battlePassManager.battlePassId, game.battlePassManager.battlePassPoints) = (season.id, points);
        game.GrantLoot(LootChest.ChestGems(100), AnalyticsSource.Cheat);
        // Read after the grant, so that the difference is the price alone.
        IdleNum before = game.GetResourceCount(SpecType.Gems);
        modes.gardenGameAI.GetAISubController<BattlePassGardenAISubController>()!
            .UnlockTierWithGems(SeasonPass.Reached(game.battlePassManager, season) + 1);
        Assert.Equal((pointsAfter, before - gems), (game.battlePassManager.battlePassPoints, game.GetResourceCount(SpecType.Gems)));
    }
}
