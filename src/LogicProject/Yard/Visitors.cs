using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.Yards;

/// <summary>Gardeners who come over while somebody looks: the nicer the yard, the more of them. They leave honey as thanks.</summary>
internal static class Visitors
{
    internal const int Most = 5;

    private static readonly Vector2[] spots = [new(1.9f, -4.95f), new(2.75f, -5.5f), new(1.2f, -5.1f), new(2.2f, -5.85f), new(1.45f, -4.3f)];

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
