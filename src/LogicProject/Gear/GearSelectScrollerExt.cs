/*
 * Lists spare gear for selection and toggles ids in SelectedGearIds as cells are clicked. When the
 * list is not interactable, chosen cells still respond, so a choice can be taken back but no new
 * one made.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class GearSelectScrollerExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearSelectScroller list, bool isDelayLoad, long gearId,
        bool isInteractable) =>
        list.Initialize(game, gameView, GearSlot.None, isDelayLoad);

    public static void SetIsInteractable(this GearSelectScroller list, bool isInteractable)
    {
        list.IsInteractable = isInteractable;
        foreach (GridCell cell in list.GetActiveCells())
            if (cell is GearSelectCell gear)
                gear.SetIsInteractable(isInteractable || gear.IsSelected);
    }

    /// <summary>Fills the list with all gear that no bear wears, the least valuable first.</summary>
    public static void InitializeData(GardenGame game, GardenGameView gameView, GearSelectScroller list)
    {
        list.GearIds.Clear();
        // Leaves out the piece that is being levelled and all worn gear.
        foreach (GearSlot slot in Wearables.GearSlots)
            list.GearIds.AddRange(Wearables.Known(game, slot).Where(gid => gid != list.GearId && !game.IsGearEquipped(gid)));
        list.GearIds.Sort((a, b) => GearGardenAISubControllerExt.XpOf(game, [a]).CompareTo(GearGardenAISubControllerExt.XpOf(game, [b])));
    }

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GearSelectScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group)
    {
        if (cell is not GearSelectCell gear)
            return;
        gear.Initialize(game, gameView, list.GearIds[dataIndex]);
        gear.SetIsSelected(list.SelectedGearIds.Contains(gear.GearId));
        // Must follow SetIsSelected, because it reads the IsSelected flag set there.
        gear.SetIsInteractable(list.IsInteractable || gear.IsSelected);
        gear.onClick = gid =>
        {
            // Asks the cell and not the list, which is what lets a chosen piece be unselected in a
            // locked list.
            if (!gear.IsInteractable)
                return;
            // Remove returns false for an id that was not chosen, so the click then selects it.
            bool isSelected = !list.SelectedGearIds.Remove(gid);
            if (isSelected)
                list.SelectedGearIds.Add(gid);
            gear.SetIsSelected(isSelected);
            list.onGearSelectChanged?.Invoke();
        };
    }
}
