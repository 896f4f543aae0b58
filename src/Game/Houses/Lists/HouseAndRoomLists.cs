using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's own houses with their rooms, to choose one.</summary>
public class UIHouseOursHouseSelectScroller : ShortRuledGridScroller
{
    public UIHouseRoomSelectButton? cellPrefab;
    public Action<int>? onHouseSelected, onRoomSelected;

    public void Initialize(BaseGame game, BaseGameView gameView, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (onHouseSelected, onRoomSelected) = (null, null);
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseOursHouseSelectScroller>(method);
}

/// <summary>A house or a room in one of these lists.</summary>
public class UIHouseRoomSelectButton : EnhancedGridButtonCell
{
    public bool isHouse;
    public Label? roomText;
    public Color unlockedTextColor = Color.White, lockedTextColor = Color.White;
    public GameObject? selectedBg, notSelectedBg, lockedBg;
    public Action<int>? onSelected;

    public HouseType HouseType { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseType houseType, bool isSelected)
    {
        HouseType = houseType;
        this.Hook().Call(game, gameView, this, houseType, isSelected);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        this.Hook().Call(this);
    }

    public override void OnUnload()
    {
        (HouseType, onSelected) = (HouseType.Request, null);
        base.OnUnload();
    }
}
