using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets visitors come while the yard is looked at, and leave a spoonful of honey now and then.</summary>
public static class UnitsYardAISubControllerExt
{
    private const float NextVisitorSec = 4, HoneySec = 60;

    public static void FirstUpdate(UnitsYardAISubController feature, YardLogicContext context) => (feature.nextVisitorSpawn, feature.secTillNextTgtNumVisitorsUpdate) = (0, HoneySec);

    public static void OnUpdateFourFPS(UnitsYardAISubController feature, YardLogicContext context, float deltaTime)
    {
        if (context.View is not { IsViewDisplayed: true } || context.Game.yard == null)
            return;
        YardGame game = context.Game;
        feature.secTillNextTgtNumVisitorsUpdate -= deltaTime;
        if (feature.secTillNextTgtNumVisitorsUpdate <= 0)
        {
            feature.secTillNextTgtNumVisitorsUpdate = HoneySec;
            if (game.unitsManager.GetNumUnits() > 0 && HoneyPots.Of(game) is { Length: > 0 } pots)
                HoneyPots.Fill(game, pots[GlobalRandom.Range(0, pots.Length)], new IdleNum(game.unitsManager.GetNumUnits()));
        }
        feature.nextVisitorSpawn -= deltaTime;
        feature.tgtNumVisitors = Visitors.Wanted(game);
        if (feature.nextVisitorSpawn <= 0 && game.unitsManager.GetNumUnits() < feature.tgtNumVisitors)
            BringVisitor(feature, context, game);
    }

    private static void BringVisitor(UnitsYardAISubController feature, YardLogicContext context, YardGame game)
    {
        feature.nextVisitorSpawn = NextVisitorSec;
        feature.eligibleVisitors.Clear();
        game.GetEligibleGardeners?.Invoke(feature.eligibleVisitors);
        feature.eligibleVisitors.RemoveAll(id => game.unitsManager.GetByTemplateId(id) >= 0);
        if (feature.eligibleVisitors.Count > 0)
            Visitors.Enter(context, feature.eligibleVisitors[GlobalRandom.Range(0, feature.eligibleVisitors.Count)]);
    }
}
