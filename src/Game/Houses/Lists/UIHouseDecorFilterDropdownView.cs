using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Where the lists of filters open.</summary>
public class UIHouseDecorFilterDropdownView : Component, IUnloadable
{
    public UIButton? closeButton;
    public UIAnchor[] anchorDropdowns = [];
    public Action<object>? onFilterAddRequested;

    [RuntimeOnly] public UIHouseDecorFilterDropdownScroller[] Dropdowns = [];

    public void Initialize(HouseGame game, HouseGameView gameView) => this.Hook().Call(game, gameView, this);

    public virtual void Unload()
    {
        this.Hook().Call(this);
        onFilterAddRequested = null;
    }
}
