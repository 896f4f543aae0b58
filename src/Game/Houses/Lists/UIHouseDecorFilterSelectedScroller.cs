using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the active filters, each with a button to remove it, and ends with a cell that adds a filter.</summary>
public class UIHouseDecorFilterSelectedScroller : ShortRuledGridScroller
{
    public UIHouseDecorFilterSelectAddCell? addFilterPrefab, addFilterSmallPrefab;
    public UIHouseDecorFilterSelectedCell? selectedFilterPrefab;
    public Action? onAddFilterClick;
    public Action<object>? onRemoveFilterClick;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    public List<object>? Filters { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, List<object> filters, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        Filters = filters;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    /// <summary>Does nothing. The base class calls a rule of the same name here, but this list has none.</summary>
    public override void OnPostInitialize() { }

    public override void OnUnload()
    {
        base.OnUnload();
        (Filters, onAddFilterClick, onRemoveFilterClick) = (null, null, null);
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseDecorFilterSelectedScroller>(method);
}

public class UIHouseDecorFilterSelectAddCell : EnhancedGridButtonCell;

public class UIHouseDecorFilterSelectedCell : EnhancedGridButtonCell
{
    public Label? filterText;
}
