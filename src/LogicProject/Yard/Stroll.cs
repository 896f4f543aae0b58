using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>Plans the walks of visitors in the yard: they look at a few spots, and leave some honey on their way out.</summary>
internal static class Stroll
{
    /// <summary>Key under which a visitor stores the number of spots that it has looked at.</summary>
    private const string Seen = "Seen";

    private const int Spots = 3, SpotsOfOwn = 1, MostTries = 8;
    private const float ShortestLookSec = 3, LongestLookSec = 8, BodyWidth = 0.45f, BodyHeight = 1.15f, PriceWidth = 0.6f, InFront = 0.12f;

    internal static void Plan(YardLogicContext context, Unit unit)
    {
        if (Visitors.YardOf(context) is not { } yard)
            return;
        unit.ai.ClearAIActions();
        int seen = unit.ai.GetDataStoreValue(Seen, 0);
        unit.ai.SetDataStoreValue(Seen, seen + 1);
        if (seen < (Visitors.IsOwn(unit) ? SpotsOfOwn : Spots))
            GoAndLook(context, yard, unit);
        else
            GoHome(context, yard, unit);
    }

    private static void GoAndLook(YardLogicContext context, YardView yard, Unit unit)
    {
        (Vector2 spot, float? atX) = (unit.pos, null);
        for (int i = 0; i < MostTries; i++)
        {
            (spot, atX) = i < MostTries / 2 ? BesideSomething(context.Game, yard) : (OnPath(yard), null);
            if (!IsBehindPrice(context.Game, yard, spot) && Footpath.IsFree(context, yard, context.Game.unitsManager, unit, spot))
                break;
        }
        Footpath.Add(context, unit, unit.pos, spot);
        unit.ai.aiActions.Add(new AIActionLook(GlobalRandom.Range(ShortestLookSec, LongestLookSec), atX));
    }

    /// <summary>
    /// Returns a spot beside a random piece of decor, and the x position of the decor, to which the visitor turns. If there is no decor,
    /// returns a spot on the path, and null.
    /// </summary>
    private static (Vector2, float?) BesideSomething(YardGame game, YardView yard)
    {
        DecorSlotTemplate[] filled = [.. Places.Of(game)
            .Where(place => game.decorSlotsManager.GetDecorSlotById(place.templateId)?.curDecorId != null)];
        if (filled.Length == 0 || yard.GetDecorSlotView(
            filled[GlobalRandom.Range(0, filled.Length)].templateId) is not { DecorSprite.spriteRndrs: [var thing, ..] } place)
            return (OnPath(yard), null);
        Vector2 foot = place.GetPositionInRoomSpace();
        float side = ((thing.WorldBounds?.Width ?? 0) + BodyWidth) / 2;
        return (foot + new Vector2(GlobalRandom.Range(0, 2) == 0 ? -side : side, -InFront), foot.X);
    }

    /// <summary>Whether a price sign would cover a visitor at this spot. Each sign is close to the place to which it belongs.</summary>
    private static bool IsBehindPrice(YardGame game, YardView yard, Vector2 spot)
    {
        foreach (LootChoice step in game.decorUpgradeChoices ?? [])
            if (yard.GetDecorSlotView(step.GetReward(0)!.dropType!)?.GetPositionInRoomSpace() - spot is { } up
                && MathF.Abs(up.X) < PriceWidth && up.Y is > 0 and < BodyHeight)
                return true;
        return false;
    }

    private static Vector2 OnPath(YardView yard) => yard.GetPlacementPointByType<PlacementRect>()?.GetRandomPosInRoomPos() ?? default;

    private static void GoHome(YardLogicContext context, YardView yard, Unit unit)
    {
        unit.ai.SetDataStoreValue(Seen, 0);
        Vector2 from = unit.pos;
        if (!Visitors.IsOwn(unit) && HoneyPots.Of(context.Game) is [var pot, ..]
            && yard.GetPlacementPoint(YardTemplate.PLACEMENT_DROP_HONEY) is PlacementLine line)
        {
            from = line.GetRandomPosOnLineInRoomSpace();
            Footpath.Add(context, unit, unit.pos, from);
            unit.ai.aiActions.Add(new AIActionLeaveHoney(pot));
        }
        Footpath.Add(context, unit, from, Visitors.PlaceOf(context, YardTemplate.PLACEMENT_ENTRANCE));
        unit.ai.aiActions.Add(new AIActionLeaveYard());
    }
}

/// <summary>Adds the visitor's honey to the pot.</summary>
internal sealed class AIActionLeaveHoney(ItemBoxDef pot) : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        if (Presence.IsAnybodyThere)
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
