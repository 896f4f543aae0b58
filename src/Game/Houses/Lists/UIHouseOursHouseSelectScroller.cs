namespace Tolvane.Merrowdale.View;

/// <summary>Base class for the list of the player's own houses, and for that of the rooms of one.</summary>
public abstract class HouseChoiceScroller : ShortRuledGridScroller
{
    public UIHouseRoomSelectButton? cellPrefab;

    public void Initialize(BaseGame game, BaseGameView gameView, bool isDelayLoad, bool isKeepPosition) =>
        Fill(game, gameView, isDelayLoad, isKeepPosition);
}

public class UIHouseOursHouseSelectScroller : HouseChoiceScroller
{
    public Action<int>? onHouseSelected, onRoomSelected;

    public override void OnUnload()
    {
        base.OnUnload();
        (onHouseSelected, onRoomSelected) = (null, null);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
