using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.Yards;

/// <summary>Who comes over while somebody looks: gardeners, more of them the nicer the yard is, and the player's own two bears.</summary>
internal static class Visitors
{
    internal const int Most = 5;

    /// <summary>Where the path leaves the picture.</summary>
    internal static readonly Vector2 Entrance = new(2, -7.9f);

    /// <summary>On the path, where they hide neither what stands in the yard nor what it costs.</summary>
    private static readonly Vector2[] spots = [new(2.3f, -5.05f), new(1.75f, -5.6f), new(2.4f, -6.05f), new(1.5f, -6.2f), new(2, -4.35f), new(2.2f, -3.9f)];

    internal static int Wanted(YardGame game) => Math.Min(Most, 1 + Places.Of(game).Sum(place => (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.choosenTier ?? -1) + 1) / 4);

    internal static Unit Enter(YardLogicContext context, string unitTemplateId) => Enter(context, context.Game.unitsManager.Create(unitTemplateId, isAdd: false));

    internal static Unit Enter(YardLogicContext context, Unit unit)
    {
        unit.ai.ClearAIActions();
        context.Game.unitsManager.Add(unit);
        context.Game.yard!.UnitEnterRoom(context.Ai.updateFrames, unit, new PlacementSettings(isFaceRight: true, new Vector3(Entrance, 0), Vector3.One));
        return unit;
    }

    /// <summary>Gardeners vanish from the yard, the player's own bears have work in the garden.</summary>
    internal static void Leave(YardLogicContext context, Unit unit)
    {
        context.Game.yard!.UnitExitRoom(unit);
        context.Game.unitsManager.Remove(unit.instanceId);
        if (IsOwn(unit))
            context.Ai.TransferToGarden?.Invoke(unit);
    }

    internal static bool IsOwn(Unit unit) => unit.Template is AvatarUnitTemplate;

    /// <summary>A spot where nobody stands and nobody goes.</summary>
    internal static Vector2 FreeSpot(YardGame game)
    {
        int first = GlobalRandom.Range(0, spots.Length);
        for (int i = 0; i < spots.Length; i++)
            if (spots[(first + i) % spots.Length] is var spot && !IsTaken(game, spot))
                return spot;
        return spots[first];
    }

    private static bool IsTaken(YardGame game, Vector2 spot)
    {
        foreach (Unit unit in game.unitsManager.units.Values)
            if (unit.pos == spot || unit.ai.GetDataStoreValue(Stroll.Goal, Entrance) == spot)
                return true;
        return false;
    }
}
