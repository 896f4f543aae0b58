namespace Tolvane.Merrowdale.AI;

/// <summary>Where visitors stand in the back of the lounge: at the door first, then where guests would sit, so that nobody covers another.</summary>
internal static class VisitorPlaces
{
    internal static readonly float AtDoor = GardenPlaces.Exit;

    private const float Width = 100;

    /// <summary>The last two are a squeeze, for days on which everybody comes.</summary>
    private static readonly float[] places = [AtDoor, GardenPlaces.Seat(1), GardenPlaces.Seat(0), 745, 1005];

    internal static float Free(GardenGame game)
    {
        foreach (float place in places)
            if (!IsTaken(game, place))
                return place;
        return places[0];
    }

    /// <summary>How many guests find a seat that no visitor has taken.</summary>
    internal static int FreeSeats(GardenGame game) => IsTaken(game, GardenPlaces.Seat(0)) ? 0 : IsTaken(game, GardenPlaces.Seat(1)) ? 1 : 2;

    private static bool IsTaken(GardenGame game, float place)
    {
        float x = GardenPlaces.X(place);
        foreach (Unit unit in game.floorManager.GetOrAddFloor(game.Template.loungeFloorDef.defId).unitsManager.units.Values)
            if (unit.ai.defaultAIDispatcher == null && unit.Template is not (BearGuestUnitTemplate or MamaBearGuestUnitTemplate or PetUnitTemplate) && MathF.Abs(unit.pos.X - x) < Width / 2 / GardenPlaces.PixelsPerUnit)
                return true;
        return false;
    }
}
