/*
 * Holds the parts of a category button and turns its click into the onClick callback that its
 * owner sets.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that shows one category of houses.</summary>
public class UIHouseCategoryButton : Component, IUnloadable
{
    public HouseCategory category;
    public UIButton? button;
    public UIAnchor? anchorAlert, anchorNew;
    public GameObject? lockPanel;
    public Label? text;
    public Color selectedTextColor = Color.White, notSelectedTextColor = Color.White;
    public GameObject[] selectedPanels = [];
    public Action? onClick;

    public void OnButtonClick() => onClick?.Invoke();

    public virtual void Unload()
    {
        anchorAlert?.Unload();
        anchorNew?.Unload();
        // A click after unloading does nothing, and the owner must set the callback again before
        // reuse.
        onClick = null;
    }
}
