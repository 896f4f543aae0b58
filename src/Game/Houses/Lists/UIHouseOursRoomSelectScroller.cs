namespace Tolvane.Merrowdale.View;

public class UIHouseOursRoomSelectScroller : HouseChoiceScroller
{
    public Action<int>? onSelected;

    public override void OnUnload()
    {
        base.OnUnload();
        onSelected = null;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
