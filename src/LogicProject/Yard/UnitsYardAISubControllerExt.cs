/*
 * Runs two countdowns: one picks a new target number of visitors, the other spaces out arrivals
 * while the yard holds fewer units than the target. A lower target sends nobody away; units leave
 * when their own stroll ends.
 */
using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets gardeners visit the yard while the player is looking at it. Their number changes from time to time.</summary>
public static class UnitsYardAISubControllerExt
{
    private const float NextVisitorSec = 4, ShortestMoodSec = 20, LongestMoodSec = 45;

    public static void OnUpdateFourFPS(UnitsYardAISubController feature, YardLogicContext context, float deltaTime)
    {
        if (context.View is not { IsViewDisplayed: true } || context.Game.yard == null)
            return;
        YardGame game = context.Game;
        feature.secTillNextTgtNumVisitorsUpdate -= deltaTime;
        if (feature.secTillNextTgtNumVisitorsUpdate <= 0)
        {
            feature.secTillNextTgtNumVisitorsUpdate = GlobalRandom.Range(ShortestMoodSec, LongestMoodSec);
            int most = Visitors.Wanted(game);
            // The upper bound is exclusive, so the target is most - 1 or most: with most = 4 it is
            // 3 or 4, and with most = 1 it is 1.
            feature.tgtNumVisitors = GlobalRandom.Range(Math.Max(1, most - 1), most + 1);
        }
        feature.nextVisitorSpawn -= deltaTime;
        // The countdown keeps falling while the yard is full, so a freed spot can be filled
        // without a further wait.
        if (feature.nextVisitorSpawn <= 0 && game.unitsManager.GetNumUnits() < feature.tgtNumVisitors)
            BringVisitor(feature, context, game);
    }

    private static void BringVisitor(UnitsYardAISubController feature, YardLogicContext context, YardGame game)
    {
        // Reset even if no gardener is eligible, so the next attempt also waits.
        feature.nextVisitorSpawn = NextVisitorSec;
        feature.eligibleVisitors.Clear();
        game.GetEligibleGardeners?.Invoke(feature.eligibleVisitors);
        // Gardeners already in the yard are dropped, so none appears twice.
        feature.eligibleVisitors.RemoveAll(id => game.unitsManager.GetByTemplateId(id) >= 0);
        if (feature.eligibleVisitors.Count == 0)
            return;
        string visitor = feature.eligibleVisitors[GlobalRandom.Range(0, feature.eligibleVisitors.Count)];
        context.Ai.CreateNewStaff(visitor, YardTemplate.PLACEMENT_ENTRANCE, null);
    }
}
