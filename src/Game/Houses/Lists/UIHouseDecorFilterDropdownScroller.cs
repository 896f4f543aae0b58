/*
 * Lists the filters under one parent in a dropdown, storing that parent before the base class
 * collects data and builds the grid.
 */
namespace Tolvane.Merrowdale.View;

public class UIHouseDecorFilterDropdownScroller : ShortRuledGridScroller
{
    public UIHouseDecorFilterDropdownCell? cellPrefab;
    public Action<int, int>? onFilterSelectionChanged;

    /// <summary>
    /// Narrows the base property with a cast that gives null, not an exception, when no HouseGame
    /// is bound.
    /// </summary>
    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    public object? FilterParent { get; private set; }

    public int SelectedIndex { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, object filterParent, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        FilterParent = filterParent;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    /// <summary>
    /// Has the rule update the alert for one kind of decor, without collecting the data again here.
    /// </summary>
    public void RefreshAlert(string decorTemplateId) => Rule(nameof(RefreshAlert)).Call(Game, GameView, this, decorTemplateId);

    public override void OnUnload()
    {
        base.OnUnload();
        (FilterParent, onFilterSelectionChanged) = (null, null);
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseDecorFilterDropdownScroller>(method);
}
