/*
 * Shows one filter as a row of the dropdown and reports a click with the filter itself.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorFilterDropdownCellExt
{
    /// <summary>
    /// The filter must be a DecorFilter, or the cast throws.
    /// </summary>
    public static void Initialize(UIHouseDecorFilterDropdownCell cell, object filter) =>
        cell.filterText!.Text = CommonUtil.LString(((DecorFilter)filter).Term);

    /// <summary>
    /// Kept apart from Initialize, so the caller must set the highlight itself.
    /// </summary>
    public static void SetIsSelected(this UIHouseDecorFilterDropdownCell cell, bool isSelected)
    {
        cell.selectedBg?.SetActive(isSelected);
        cell.filterText!.Color = isSelected ? cell.selectedTextColor : cell.notSelectedTextColor;
    }

    public static void OnButtonClick(UIHouseDecorFilterDropdownCell cell) => cell.onSelected?.Invoke(cell.Filter!);
}
