/*
 * Keeps the state of a selectable gear cell in step with its look: each setter stores the flag
 * even if the matching panel is missing, and the dim panel shows the opposite of interactable.
 */
namespace Tolvane.Merrowdale.View;

public static class GearSelectCellExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, GearSelectCell cell) =>
        cell.IsEquipped = game.IsGearEquipped(cell.GearId);

    public static void SetIsSelected(this GearSelectCell cell, bool isSelected)
    {
        cell.IsSelected = isSelected;
        cell.selectedPanel?.SetActive(isSelected);
    }

    public static void SetIsInteractable(this GearSelectCell cell, bool isInteractable)
    {
        cell.IsInteractable = isInteractable;
        cell.dimPanel?.SetActive(!isInteractable);
    }
}
