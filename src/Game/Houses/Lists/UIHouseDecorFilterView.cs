using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Lets the player choose filters for a list of decor. The rules define and apply the filters; this class only stores them.
/// </summary>
public class UIHouseDecorFilterView : Component, IUnloadable
{
    public bool isSingleFilter;
    public UIHouseDecorFilterSelectedScroller? selectedScroller;
    public UIButton? clearAllButton;
    public UIHouseDecorFilterDropdownView? dropdownView;
    public Action? onFilterChanged;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public object? FilterModel { get; private set; }

    public List<object>? SelectedFilters { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, House house, object filterModel)
    {
        (Game, GameView, FilterModel) = (game, gameView, filterModel);
        this.Hook().Call(game, gameView, this, house, filterModel);
    }

    public virtual void Unload()
    {
        selectedScroller?.Unload();
        dropdownView?.Unload();
        (Game, GameView, FilterModel, onFilterChanged) = (null, null, null, null);
    }
}
