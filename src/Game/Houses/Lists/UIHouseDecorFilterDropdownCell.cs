/*
 * Holds one filter offered in a dropdown, and leaves both its display and its clicks to rules.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorFilterDropdownCell : EnhancedGridButtonCell
{
    public Label? filterText;
    public Color selectedTextColor = Color.White, notSelectedTextColor = Color.White;
    public GameObject? selectedBg;
    public Action<object>? onSelected;

    public object? Filter { get; private set; }

    public void Initialize(object filter)
    {
        // Stored before the rule runs, because the click rule gets only the cell and must read the
        // filter from it.
        Filter = filter;
        this.Hook().Call(this, filter);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        this.Hook().Call(this);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (Filter, onSelected) = (null, null);
    }
}
