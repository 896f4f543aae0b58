using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SightsExt
{
    /// <summary>All guests at the table count as one, since they take turns.</summary>
    public static bool IsAtTable(string unitId) => GuestTable.GuestIds.Contains(unitId);

    public static bool IsYardDoorShown(GardenGame game) => YardDoorExt.IsOpen(game);
}
