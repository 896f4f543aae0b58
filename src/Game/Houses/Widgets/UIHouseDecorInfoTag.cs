/*
 * Lets a hook show the decor's tags, and returns pooled tags on unload.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoTag : UIHouseDecorInfo
{
    public UIObjectPool? tagPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => tagPool?.ReleaseAll();
}
