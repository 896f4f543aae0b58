namespace Tolvane.Merrowdale.View;

/// <summary>Base class for the lists of the player's own houses and of the rooms in a house.</summary>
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
