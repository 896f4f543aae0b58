using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>What visitors do in the yard: they go from spot to spot, look about, and leave a spoonful of honey on the way home.</summary>
internal static class Stroll
{
    /// <summary>Names what a visitor remembers: where it goes, and how many spots it has seen.</summary>
    internal const string Goal = "Goal", Seen = "Seen";

    private const int Spots = 3, SpotsOfOwn = 1;
    private const float ShortestLookSec = 3, LongestLookSec = 8;

    internal static void Plan(YardLogicContext context, Unit unit)
    {
        unit.ai.ClearAIActions();
        int seen = unit.ai.GetDataStoreValue(Seen, 0);
        if (seen >= (Visitors.IsOwn(unit) ? SpotsOfOwn : Spots))
            GoHome(context, unit);
        else
        {
            unit.ai.SetDataStoreValue(Seen, seen + 1);
            Go(unit, unit.pos, Visitors.FreeSpot(context.Game));
            unit.ai.aiActions.Add(new AIActionRest(GlobalRandom.Range(ShortestLookSec, LongestLookSec)));
        }
    }

    private static void GoHome(YardLogicContext context, Unit unit)
    {
        unit.ai.SetDataStoreValue(Seen, 0);
        if (!Visitors.IsOwn(unit) && HoneyPots.Of(context.Game) is [var pot, ..])
        {
            Go(unit, unit.pos, HoneyPots.Before);
            unit.ai.aiActions.Add(new AIActionLeaveHoney(pot));
            Go(unit, HoneyPots.Before, Visitors.Entrance);
        }
        else
            Go(unit, unit.pos, Visitors.Entrance);
        unit.ai.aiActions.Add(new AIActionLeaveYard());
    }

    private static void Go(Unit unit, Vector2 from, Vector2 to)
    {
        unit.ai.SetDataStoreValue(Goal, to);
        unit.ai.aiActions.Add(new AIActionMove(from, to, new WalkPath(from, to), unit.ai.aiActions.Count + 1));
    }
}

/// <summary>The visitor's thanks.</summary>
internal sealed class AIActionLeaveHoney(ItemBoxDef pot) : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        HoneyPots.Fill((YardGame)context.game, pot, IdleNum.one);
        isCompleted = true;
    }
}

internal sealed class AIActionLeaveYard : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        isCompleted = true;
        Visitors.Leave((YardLogicContext)context, unit);
    }
}
