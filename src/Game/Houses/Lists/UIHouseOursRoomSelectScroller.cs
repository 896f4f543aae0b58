/*
 * Gives the room list the house-specific game and view through casts that yield null for another
 * type, and drops its selection callback on unload.
 */
namespace Tolvane.Merrowdale.View;

public class UIHouseOursRoomSelectScroller : HouseChoiceScroller
{
    public Action<int>? onSelected;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    public override void OnUnload()
    {
        base.OnUnload();
        onSelected = null;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
