/*
 * Shows a house category button as locked or selected; the two states are set by separate calls,
 * and neither call reads the other's state.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHouseCategoryButtonExt
{
    public static void SetIsLocked(this UIHouseCategoryButton button, bool isLocked) => button.lockPanel?.SetActive(isLocked);

    public static void SetIsSelected(this UIHouseCategoryButton button, bool isSelected)
    {
        foreach (Lantern.GameObject panel in button.selectedPanels)
            panel.SetActive(isSelected);
        button.text?.Color = isSelected ? button.selectedTextColor : button.notSelectedTextColor;
    }
}
