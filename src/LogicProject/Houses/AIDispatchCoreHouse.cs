using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Lets the bears and pets in a house take a walk now and then, around the furniture and back to their place. Those that sit in a tub or
/// lie in a bed stay there.
/// </summary>
public class AIDispatchCoreHouse() : AIDispatchBase("House", null)
{
    private const string Home = "Home", IsHome = "IsHome";
    private const float ShortestRestSec = 5, LongestRestSec = 16, ShortestLookSec = 2, LongestLookSec = 5;
    private const int MostTries = 6;

    public override bool IsMaxCapacity(LogicContext context) => false;

    public override bool IsCanAccept(LogicContext context, Unit unit) => RoomOf(context) is { } room
        && Footpath.ViewOf(context, unit) is { } figure
        && room.EditingObj != figure && figure.HouseUnit is null or { isHeldStill: false, standsOn: null or 0 };

    /// <summary>
    /// Sends a unit on a walk, or back to its place after one. Each path is planned when it starts, because the furniture may have moved.
    /// </summary>
    public override void AcceptUnit(LogicContext context, Unit unit)
    {
        HouseView room = RoomOf(context)!;
        Vector2 home = Footpath.ViewOf(context, unit)?.HouseUnit?.pos ?? unit.ai.GetDataStoreValue(Home, unit.pos);
        bool isHome = unit.ai.GetDataStoreValue(IsHome, false);
        unit.ai.SetDataStoreValue(Home, home);
        unit.ai.SetDataStoreValue(IsHome, !isHome);
        unit.ai.ClearAIActions();
        if (!isHome)
        {
            // Go back only if no furniture has been put on the unit's place meanwhile.
            if (Footpath.IsClear(context, room, home))
                Footpath.Add(context, unit, unit.pos, home);
            unit.ai.aiActions.Add(new AIActionRest(GlobalRandom.Range(ShortestRestSec, LongestRestSec)));
        }
        else if (FreeSpot(context, room, unit) is { } spot)
        {
            Footpath.Add(context, unit, unit.pos, spot);
            unit.ai.aiActions.Add(new AIActionLook(GlobalRandom.Range(ShortestLookSec, LongestLookSec)));
        }
    }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS)
    {
        if (RoomOf(context) is not { } room || ((HouseGame)context.game).houseManager.GetHouse(room.HouseType) is not { } house)
            return;
        bool isAnybodyWalking = false;
        foreach (Unit unit in house.unitsManager.units.Values)
        {
            if (!IsCanAccept(context, unit))
                StandStill(unit);
            else if (unit.ai.IsIdle)
                AcceptUnit(context, unit);
            isAnybodyWalking |= unit.ai.pathfindingCursor.valid;
        }
        if (isAnybodyWalking)
            RoomOrder.Sort(room);
    }

    public override void OnUpdate(LogicContext context, float deltaTime)
    {
        if (RoomOf(context) is { } room && ((HouseGame)context.game).houseManager.GetHouse(room.HouseType) is { } house)
            foreach (Unit unit in house.unitsManager.units.Values)
                ((HouseGameAI)context.ai).UpdateUnit(unit, deltaTime);
    }

    /// <summary>Stops a unit that is being dragged, or that was put into a tub or a bed.</summary>
    internal static void StandStill(Unit unit)
    {
        if (unit.ai.aiActions.Count == 0)
            return;
        unit.ai.ClearAIActions();
        unit.SetUnitState(null);
    }

    private static Vector2? FreeSpot(LogicContext context, HouseView room, Unit unit)
    {
        UnitsManager present = ((HouseGame)context.game).houseManager.GetHouse(room.HouseType)!.unitsManager;
        for (int i = 0; i < MostTries; i++)
            if (room.GetPlacementPointByType<PlacementRect>()?.GetRandomPosInRoomPos() is { } spot
                && Footpath.IsFree(context, room, present, unit, spot))
                return spot;
        return null;
    }

    private static HouseView? RoomOf(LogicContext context) =>
        context.view is HouseGameView { IsViewDisplayed: true } view ? view.HandleGetHouseView(view.GetHouseType()) : null;
}
