/*
 * Hands the game and the widget to a hook whenever Initialize sets a resource.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIResourceInfoIcon : UIResourceInfo
{
    public Image? image;

    public override void OnResourceChanged() => this.Hook().Call(Game, this);
}
