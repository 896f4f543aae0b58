/*
 * Supplies the grid behind the perk list with its rows, cells and alerts. InitializeData fills the
 * static Options list, and the other methods, like UIGardenPerksViewExt, read that same list, so
 * it must be filled before the grid asks for a count or a cell. A row is known only by its index
 * in Options: UpdateCell hands that index to the buy callback, and the view looks the perk up with
 * it again.
 */
using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The list of perks that the player can buy: the next one of each kind, cheapest first. It is built again after every purchase.
/// </summary>
public static class UIGardenPerksScrollerExt
{
    internal static readonly List<AutoUpgradeOption> Options = [];

    public static void InitializeData(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller)
    {
        // The list is shared and outlives the panel, so without this the options of the last call
        // would stay beside the new ones.
        Options.Clear();
        PerkOptions.Add(game, Options);
        // Sort isn't stable, so perks with equal costs may come in either order.
        Options.Sort(static (a, b) => a.cost.CompareTo(b.cost));
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller) => scroller.RefreshAlerts();

    public static void RefreshAlerts(this UIGardenPerksScroller scroller)
    {
        var game = (GardenGame)scroller.Game!;
        // Only cells that exist now are visited. UIGardenPerksViewExt calls this when gold
        // changes, which spares it a new list.
        foreach (GridCell cell in scroller.GetActiveCells())
            if (cell is UIGardenPerkCell perk)
                UIGardenPerkCellExt.ShowAlert(game, perk);
    }

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller,
        int dataIndex) =>
        scroller.cellPrefab.GetPrefab()?.GetComponent<EnhancedGridCell>();

    public static int GetCellCount(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller, VirtualGrid grid) =>
        Options.Count;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var perkCell = (UIGardenPerkCell)cell;
        perkCell.Initialize(game, gameView, Options[dataIndex]);
        // Plain assignment replaces the handler that a reused cell still holds from its former
        // row; adding to it would request two purchases.
        perkCell.onBuyRequested = () => scroller.onPerkBuyRequested?.Invoke(dataIndex);
    }
}
