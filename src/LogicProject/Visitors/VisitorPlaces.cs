namespace Tolvane.Merrowdale.AI;

/// <summary>Where visitors stand in the lounge: each at the first place that is free, so that nobody covers another.</summary>
internal static class VisitorPlaces
{
    private const float BySecondSeat = 590, ByFirstSeat = 460, Width = 100;

    /// <summary>The last two are a squeeze, for days on which everybody comes.</summary>
    private static readonly float[] places = [GardenPlaces.Investor, BySecondSeat, ByFirstSeat, 655, 525];

    internal static float Free(GardenGame game)
    {
        foreach (float place in places)
            if (!IsTaken(game, place))
                return place;
        return places[0];
    }

    /// <summary>How many guests can be seen behind those who stand there.</summary>
    internal static int SeatsInView(GardenGame game) => IsTaken(game, ByFirstSeat) ? 0 : IsTaken(game, BySecondSeat) ? 1 : 2;

    private static bool IsTaken(GardenGame game, float place)
    {
        (float x, float y) = (GardenPlaces.X(place), GardenPlaces.WalkLine);
        foreach (Unit unit in game.floorManager.GetOrAddFloor(game.Template.loungeFloorDef.defId).unitsManager.units.Values)
            if (unit.ai.defaultAIDispatcher == null && unit.Template is not PetUnitTemplate && unit.pos.Y == y && MathF.Abs(unit.pos.X - x) < Width / 2 / GardenPlaces.PixelsPerUnit)
                return true;
        return false;
    }
}
