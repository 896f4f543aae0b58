/*
 * Shows one pair of neighbours in a cell, with their looks, gear, total level and gold, and passes
 * taps on to NeighborPanels. The button handlers take the pair from cell.Neighbor, so it must be
 * set before a tap.
 */
namespace Tolvane.Merrowdale.View;

public static class NeighborCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborCell cell, Neighbor neighbor)
    {
        cell.avatar0?.Initialize(game, gameView, neighbor.neighbor01);
        cell.avatar1?.Initialize(game, gameView, neighbor.neighbor02);
        // Slots may be missing from the array; the first row shows the gear of neighbor01, the
        // second that of neighbor02.
        foreach (NeighborGearSlotView? slot in cell.gearSlots0)
            slot?.Initialize(game, gameView, neighbor.neighbor01);
        foreach (NeighborGearSlotView? slot in cell.gearSlots1)
            slot?.Initialize(game, gameView, neighbor.neighbor02);
        cell.totalLvlText?.Text = new StringParamLoc("Common/LevelNum", neighbor.GetTotalGearLevelDisplay());
        cell.goldText?.Text = NeighborPanels.Gold(game, neighbor);
        InviteButtons.Show(game, gameView, neighbor, cell.buttonFree, cell.buttonCost, cell.buttonAds);
    }

    /// <summary>
    /// Keeps the opened view in the cell, so that it can be reached later.
    /// </summary>
    public static void OnInfoButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) =>
        cell.InfoView = NeighborPanels.OpenPair(game, gameView, cell.Neighbor!);

    /// <summary>
    /// All three invite buttons make the same call, which doesn't tell which one was tapped.
    /// </summary>
    public static void OnFreeButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) =>
        NeighborPanels.Invite(gameView, cell.Neighbor!);

    public static void OnCostButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) =>
        NeighborPanels.Invite(gameView, cell.Neighbor!);

    public static void OnAdsButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) =>
        NeighborPanels.Invite(gameView, cell.Neighbor!);
}
