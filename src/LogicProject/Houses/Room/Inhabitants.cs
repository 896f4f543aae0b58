/*
 * Fills a house with its units, empties it again, and can draw the same inhabitants as mere
 * figures for a picture. To bring in a real unit, the outer methods find a position, and the last
 * Enter overload creates the unit and sends it into the room. Paint instead puts unit views
 * straight into the house view and then has RoomOrder sort them. Positions come from a saved
 * HouseUnit where one is used, otherwise from a named placement point of the room.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Houses;

/// <summary>The units in the house on the screen: the bears who wished for this house, or the player's own bears and pets.</summary>
internal static class Inhabitants
{
    private const string You = "YouAvatarUnitTemplate", Partner = "PartnerAvatarUnitTemplate";

    private static readonly string[] places = ["PlacementWindow", "PlacementDoor"];

    /// <summary>
    /// Does nothing if the house is unknown or already has units, so calling it again doesn't
    /// double the inhabitants.
    /// </summary>
    internal static void MoveIn(HouseLogicContext context, HouseType houseType)
    {
        if (context.Game.houseManager.GetHouse(houseType) is not { } house || house.unitsManager.GetNumUnits() > 0)
            return;
        if (houseType.category == HouseCategory.Ours)
        {
            context.Ai.CreateNewAvatar(You, places[0]);
            context.Ai.CreateNewAvatar(Partner, places[1]);
        }
        else if (HouseTemplate.GetById(house.houseTemplateId)?.unitIds is { } hosts)
            for (int i = 0; i < hosts.Length; i++)
                context.Ai.CreateNewStaff(hosts[i], places[Math.Min(i, 1)], "");
        // Units that can't be removed are skipped, because EnterOwn stores the player's own bears
        // that way, and those are created above. Entries with an unknown template are skipped too.
        foreach (HouseUnit placed in house.houseUnits.Where(static unit => unit.isCanRemove
            && UnitTemplate.GetUnitById(unit.templateId) != null))
            Enter(context, house, placed.templateId, placed.pos, placed.isFaceRight);
    }

    /// <summary>Draws the inhabitants into a picture of the house, without creating units for them.</summary>
    internal static void Paint(HouseGame game, HouseView view, House house)
    {
        string[] hosts = house.houseType.category == HouseCategory.Ours
            ? [You, Partner]
            : HouseTemplate.GetById(house.houseTemplateId)?.unitIds ?? [];
        // Hosts with a saved HouseUnit are left to the next loop, which draws them at their saved
        // place; drawn here too, they would appear twice. Only the first host stands at the
        // window: indexes 0, 1, 2 give places 0, 1, 1.
        for (int i = 0; i < hosts.Length; i++)
            if (house.GetHouseUnitByTemplateId(hosts[i]) == null)
                Paint(game, view, hosts[i], PlaceOf(view, places[Math.Min(i, 1)]), on: 0);
        foreach (HouseUnit placed in house.houseUnits)
            Paint(game, view, placed.templateId, (placed.pos, placed.isFaceRight), placed.standsOn ?? 0);
        RoomOrder.Sort(view);
    }

    private static void Paint(HouseGame game, HouseView view, string unitTemplateId, (Vector2 Pos, bool IsFaceRight) place, long on)
    {
        UnitView figure = GameObject.Instantiate(Templates.Load<UnitView>("garden/unit")!, view.Transform);
        figure.SetSprite(AvatarLooks.Of(game, unitTemplateId));
        figure.SetOrientation(place.IsFaceRight);
        figure.Transform.LocalScale *= HouseViewExt.BearScale;
        // No unit exists to supply an id, so the number of objects does: with 5 in the view the
        // figure gets 6, and once it is stored, the next gets 7.
        figure.InstanceId = view.HouseObjects.Count + 1;
        view.HouseObjects[Furniture.KeyOf(figure)] = figure;
        Furniture.Put(view, figure, on, place.Pos);
    }

    internal static void MoveOut(HouseGame game, HouseType houseType)
    {
        // The units are copied to an array first, since leaving the room may change the dictionary
        // that is being walked.
        foreach (Unit unit in game.houseManager.GetHouse(houseType)?.unitsManager.units.Values.ToArray() ?? [])
            game.UnitExitRoom(unit, houseType, 0);
    }

    /// <summary>Adds a unit to the house on the screen.</summary>
    internal static long Enter(HouseLogicContext context, string unitTemplateId, string placementId, string dispatcherId)
    {
        if (context.View is not { } view || context.Game.houseManager.GetHouse(view.GetHouseType()) is not { } house)
            return -1;
        (Vector2 pos, bool isFaceRight) = PlaceOf(view.HandleGetHouseView(house.houseType), placementId);
        return Enter(context, house, unitTemplateId, pos, isFaceRight, dispatcherId);
    }

    /// <summary>Adds one of the player's own bears, where the player last put it.</summary>
    internal static long EnterOwn(HouseLogicContext context, string unitTemplateId, string placementId)
    {
        if (context.View is not { } view || context.Game.houseManager.GetHouse(view.GetHouseType()) is not { } house)
            return -1;
        // The first time, the bear has no HouseUnit, so one is made at the placement point and
        // stored in the house; later calls find it and use its position.
        if (house.GetHouseUnitByTemplateId(unitTemplateId) is not { } placed)
        {
            (Vector2 pos, bool isFaceRight) = PlaceOf(view.HandleGetHouseView(house.houseType), placementId);
            placed = new HouseUnit(context.Game.houseManager.instanceId++, unitTemplateId, pos, Vector2.One, isFaceRight,
                isPlayerOwned: false, isCanRemove: false)
            { standsOn = 0 };
            house.AddHouseUnit(placed);
        }
        return Enter(context, house, unitTemplateId, placed.pos, placed.isFaceRight);
    }

    internal static long Enter(
        HouseLogicContext context, House house, string unitTemplateId, Vector2 pos, bool isFaceRight, string dispatcherId = "")
    {
        Unit unit = house.unitsManager.Create(unitTemplateId, isAdd: true);
        unit.ai.defaultAIDispatcher = dispatcherId == "" ? null : dispatcherId;
        context.Game.UnitEnterRoom(context.Ai.updateFrames, unit, house,
            new PlacementSettings(isFaceRight, new Vector3(pos, 0), Vector3.One));
        return unit.instanceId;
    }

    /// <summary>
    /// Without a room or a matching point the result is position (0, 0), facing left. The var
    /// pattern matches in any case and only names the position.
    /// </summary>
    private static (Vector2 Pos, bool IsFaceRight) PlaceOf(HouseView? room, string placementId) =>
        room?.GetPlacementPoint(placementId) is { } place && place.GetPositionInRoomSpace() is var at
            ? (new Vector2(at.X, at.Y), place.isFaceRight)
            : default;
}
