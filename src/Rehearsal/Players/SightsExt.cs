using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SightsExt
{
    /// <summary>
    /// Whether a visitor is a guest at the table. Guests take turns there, so the report of new visitors counts them as one.
    /// </summary>
    public static bool IsAtTable(string unitId) => GuestTable.GuestIds.Contains(unitId);

    public static bool IsYardDoorShown(GardenGame game) => YardDoorExt.IsOpen(game);
}
