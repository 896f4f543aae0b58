/*
 * Puts units into a house when it is shown and takes them out again. MoveIn chooses the residents
 * by house category, then adds the units saved with the house; both go through Enter, which
 * creates the unit and announces it to the game.
 */
using System.Numerics;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.Houses;

/// <summary>Who is at home while somebody looks: whoever made the wish, or the player with company and pets.</summary>
internal static class Inhabitants
{
    private const string You = "YouAvatarUnitTemplate", Partner = "PartnerAvatarUnitTemplate";

    private static readonly Vector2 first = new(0.6f, -2.98f), second = new(3.35f, -3.02f);

    internal static void MoveIn(HouseLogicContext context, HouseType houseType)
    {
        // A house that already has units is left as it is, so a second call doesn't double the
        // residents.
        if (context.Game.houseManager.GetHouse(houseType) is not { } house || house.unitsManager.GetNumUnits() > 0)
            return;
        string[] atHome = houseType.category == HouseCategory.Ours ? [You, Partner] : HouseTemplate.GetById(house.houseTemplateId)?.unitIds ?? [];
        // The first resident stands at second and faces left, later ones stand at first and face
        // right. In the player's own house, You gets x 3.35 and Partner x 0.6, so they face each
        // other.
        for (int i = 0; i < atHome.Length; i++)
            Enter(context, house, atHome[i], i == 0 ? second : first, isFaceRight: i > 0);
        foreach (HouseUnit placed in house.houseUnits)
            Enter(context, house, placed.templateId, placed.pos, placed.isFaceRight);
    }

    internal static void MoveOut(HouseLogicContext context, HouseType houseType)
    {
        // Loops over a copy, because units leave the house during the loop.
        foreach (Unit unit in context.Game.houseManager.GetHouse(houseType)?.unitsManager.units.Values.ToArray() ?? [])
            context.Game.UnitExitRoom(unit, houseType, 0);
    }

    internal static long Enter(HouseLogicContext context, House house, string unitTemplateId, Vector2 pos, bool isFaceRight)
    {
        Unit unit = house.unitsManager.Create(unitTemplateId, isAdd: true);
        context.Game.UnitEnterRoom(context.Ai.updateFrames, unit, house, new PlacementSettings(isFaceRight, new Vector3(pos, 0), Vector3.One));
        return unit.instanceId;
    }
}
