using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SightsExt
{
    /// <summary>They take turns: whoever knows one knows them all.</summary>
    public static bool IsAtTable(string unitId) => GuestTable.GuestIds.Contains(unitId);

    public static bool IsYardDoorShown(GardenGame game) => YardDoorExt.IsOpen(game);
}
