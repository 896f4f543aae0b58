using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.Yards;

/// <summary>Gardeners who come over while somebody looks: the nicer the yard, the more of them. They leave honey as thanks.</summary>
internal static class Visitors
{
    internal const int Most = 5;

    /// <summary>On the path, where they hide neither what stands in the yard nor what it costs.</summary>
    private static readonly Vector2[] spots = [new(2.3f, -5.05f), new(1.75f, -5.6f), new(2.4f, -6.05f), new(1.5f, -6.2f), new(2, -4.35f)];

    internal static int Wanted(YardGame game) => Math.Min(Most, 1 + Places.Of(game).Sum(place => (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.choosenTier ?? -1) + 1) / 4);

    internal static Unit Enter(YardLogicContext context, string unitTemplateId)
    {
        YardGame game = context.Game;
        Vector2 spot = spots[game.unitsManager.GetNumUnits() % spots.Length];
        Unit unit = game.unitsManager.Create(unitTemplateId, isAdd: true);
        unit.roomTemplateId = game.yardTemplateId!;
        game.UnitEnterRoom(context.Ai.updateFrames, unit, new PlacementSettings(GlobalRandom.Value > 0.5f, new Vector3(spot, 0), Vector3.One));
        return unit;
    }
}
