/*
 * Leaves setup to a hook that receives this widget; unloading also unloads specialUnitInfo.
 */
namespace Tolvane.Merrowdale.View;

public class StoreItemInfoFestival : StoreItemInfo
{
    public UIUnitInfo? specialUnitInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => specialUnitInfo?.Unload();
}
