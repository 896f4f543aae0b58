using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Yards;

/// <summary>
/// The visitors in the yard: the player's own two bears, and gardeners. The more the player has built, the more gardeners come.
/// </summary>
internal static class Visitors
{
    internal const int Most = 5;

    internal static int Wanted(YardGame game) =>
        Math.Min(Most, 1 + Places.Of(game)
            .Sum(place => (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.choosenTier ?? -1) + 1) / 4);

    internal static Unit Enter(YardLogicContext context, Unit unit, string placementId)
    {
        unit.ai.ClearAIActions();
        context.Game.unitsManager.Add(unit);
        var place = new PlacementSettings(isFaceRight: true, new Vector3(PlaceOf(context, placementId), 0), Vector3.One);
        context.Game.yard!.UnitEnterRoom(context.Ai.updateFrames, unit, place);
        return unit;
    }

    /// <summary>Removes a unit from the yard. The player's own bears return to the garden.</summary>
    internal static void Leave(YardLogicContext context, Unit unit)
    {
        context.Game.yard!.UnitExitRoom(unit);
        context.Game.unitsManager.Remove(unit.instanceId);
        if (IsOwn(unit))
            context.Ai.TransferToGarden?.Invoke(unit);
    }

    internal static bool IsOwn(Unit unit) => unit.Template is AvatarUnitTemplate;

    /// <summary>Position of a placement point in the yard's view; (0, 0) if there is no such point.</summary>
    internal static Vector2 PlaceOf(YardLogicContext context, string placementId) =>
        YardOf(context)?.GetPlacementPoint(placementId)?.GetPositionInRoomSpace() is { } place ? new Vector2(place.X, place.Y) : default;

    internal static YardView? YardOf(YardLogicContext context) => context.View?.GetSubView<YardSubView>()?.YardView;
}
