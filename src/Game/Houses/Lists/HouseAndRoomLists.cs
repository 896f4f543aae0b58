/*
 * Lets the player pick a house or a room from a grid. The abstract scroller binds the game,
 * collects the data and then builds the grid, while its two subclasses add a callback and say
 * where their rules are found. UIHouseRoomSelectButton serves as the cell for both and hands its
 * setup and clicks to rules.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's own houses, or the rooms of one.</summary>
public abstract class HouseChoiceScroller : ShortRuledGridScroller
{
    public UIHouseRoomSelectButton? cellPrefab;

    public void Initialize(BaseGame game, BaseGameView gameView, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    /// <summary>
    /// Goes through Rule, so the subclass decides which hook answers.
    /// </summary>
    public void Refresh() => Rule("Refresh").Call(Game, GameView, this);
}

public class UIHouseOursHouseSelectScroller : HouseChoiceScroller
{
    public Action<int>? onHouseSelected;

    public override void OnUnload()
    {
        base.OnUnload();
        onHouseSelected = null;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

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

/// <summary>A house or a room in one of these lists.</summary>
public class UIHouseRoomSelectButton : EnhancedGridButtonCell
{
    public bool isHouse;
    public Label? roomText;
    public Color unlockedTextColor = Color.White, lockedTextColor = Color.White;
    public GameObject? selectedBg, lockedBg;
    public UIAnchor? anchorNew;
    public Action<int>? onSelected;

    public HouseType HouseType { get; private set; }

    /// <summary>
    /// Stores the slot but not isSelected, which only the rule sees; code that needs the selection
    /// later can't ask the cell for it.
    /// </summary>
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
        // HouseType is a struct and can't be null, so unloading resets it to Request. On an
        // unloaded cell that value doesn't mean a chosen house.
        anchorNew?.Unload();
        (HouseType, onSelected) = (HouseType.Request, null);
        base.OnUnload();
    }
}
