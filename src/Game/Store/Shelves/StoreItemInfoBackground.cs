/*
 * Passes itself to a hook on setup, which can read the layout fields; unloading only unloads the
 * anchor.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class StoreItemInfoBackground : StoreItemInfo
{
    public UIAnchor? anchor;
    public float layoutScale = 1;
    public LayoutElement? layoutElement;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchor?.Unload();
}
