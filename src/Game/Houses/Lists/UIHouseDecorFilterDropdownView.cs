/*
 * Keeps the dropdown lists, their anchors and the callback for an added filter, while rules do the
 * setting up and unloading.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Holds the lists in which the player chooses filters.</summary>
public class UIHouseDecorFilterDropdownView : Component, IUnloadable
{
    public UIButton? closeButton;
    public UIAnchor[] anchorDropdowns = [];
    public Action<object>? onFilterAddRequested;

    [RuntimeOnly] public UIHouseDecorFilterDropdownScroller[] Dropdowns = [];

    public void Initialize(HouseGame game, HouseGameView gameView) => this.Hook().Call(game, gameView, this);

    public virtual void Unload()
    {
        // Comes first, so the rule still finds the callback in place.
        this.Hook().Call(this);
        onFilterAddRequested = null;
    }
}
