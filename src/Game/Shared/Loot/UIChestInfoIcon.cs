/*
 * Lets a rule show the chest's icon, and unloads the icon's anchor with the widget.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIChestInfoIcon : UIChestInfo
{
    public ChestIconType iconType = ChestIconType.Small;
    public UIAnchor? anchorIcon;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchorIcon?.Unload();
}
