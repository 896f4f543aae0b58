/*
 * Connects the parts of the decor filter: the view that holds the choice, the list of active
 * filters, and the dropdowns that offer more. The classes keep references and callbacks, and pass
 * events such as opening, clicking and testing to rules through hooks. Filters and their models
 * are typed as object, so this code never looks inside them. Initialize must come before use, as
 * it stores what the rules are given; unloading drops those references and the callbacks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Narrows a list of decor. What filters there are, and what passes, only the rules know: the views keep their objects for them.</summary>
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

    /// <summary>
    /// Unload doesn't clear this list, so a choice outlasts it unless other code resets the
    /// property.
    /// </summary>
    public List<object>? SelectedFilters { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, House house, object filterModel)
    {
        (Game, GameView, FilterModel) = (game, gameView, filterModel);
        // Paired with Hearing.Stop in Unload, so each Initialize needs an Unload to end the
        // hearing.
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, house, filterModel);
    }

    public void ClearAllFilters() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Passes true as the default answer, so that decor stays visible when no rule decides. The
    /// lootbox and pet tests below do the same.
    /// </summary>
    public bool IsInFilter(string decorTemplateId) => this.Hook().Ask(true, Game, GameView, this, decorTemplateId);

    public bool IsLootboxInFilter(string lootboxTemplateId) => this.Hook().Ask(true, Game, GameView, this, lootboxTemplateId);

    public bool IsPetInFilter(string petTemplateId) => this.Hook().Ask(true, Game, GameView, this, petTemplateId);

    public virtual void Unload()
    {
        // The children are unloaded first, while this view still has its game and model. Either
        // may be absent from the scene, hence the null checks.
        selectedScroller?.Unload();
        dropdownView?.Unload();
        Hearing.Stop(this);
        (Game, GameView, FilterModel, onFilterChanged) = (null, null, null, null);
    }
}

/// <summary>The filters at work, each to be taken away again, and a cell that adds one.</summary>
public class UIHouseDecorFilterSelectedScroller : ShortRuledGridScroller
{
    public UIHouseDecorFilterSelectAddCell? addFilterPrefab, addFilterSmallPrefab;
    public UIHouseDecorFilterSelectedCell? selectedFilterPrefab;
    public Action? onAddFilterClick;
    public Action<object>? onRemoveFilterClick;

    public List<object>? Filters { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, List<object> filters, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        // Keeps the caller's list itself, not a copy, so later changes to it show through Filters.
        // It is set before the next two calls so that it is in place when the list is filled.
        Filters = filters;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    /// <summary>Nothing follows its filling.</summary>
    public override void OnPostInitialize() { }

    public override void OnUnload()
    {
        base.OnUnload();
        (Filters, onAddFilterClick, onRemoveFilterClick) = (null, null, null);
    }

    /// <summary>
    /// Names the class explicitly, so a subclass that doesn't override this shares the same rules.
    /// </summary>
    protected override HookRef Rule(string method) => Hook.For<UIHouseDecorFilterSelectedScroller>(method);
}

public class UIHouseDecorFilterSelectAddCell : EnhancedGridButtonCell;

public class UIHouseDecorFilterSelectedCell : EnhancedGridButtonCell
{
    public Label? filterText;
}

/// <summary>Where the lists of filters open.</summary>
public class UIHouseDecorFilterDropdownView : Component, IUnloadable
{
    public UIButton? closeButton;
    public UIAnchor[] anchorDropdowns = [];
    public Action<object>? onFilterAddRequested;

    /// <summary>
    /// Empty until something assigns it at run time; the anchors above are the part set up in the
    /// scene.
    /// </summary>
    [RuntimeOnly] public UIHouseDecorFilterDropdownScroller[] Dropdowns = [];

    public void Initialize(HouseGame game, HouseGameView gameView) => this.Hook().Call(game, gameView, this);

    /// <summary>
    /// The result can be null, which is also the default answer, so callers must check it before
    /// use.
    /// </summary>
    public UIHouseDecorFilterDropdownScroller? OpenDropdown(HouseGame game, HouseGameView gameView, object filterParent) =>
        this.Hook().Ask((UIHouseDecorFilterDropdownScroller?)null, game, gameView, this, filterParent);

    public void CloseAllDropdowns() => this.Hook().Call(this);

    public void OnCloseButtonClick() => this.Hook().Call(this);

    public virtual void Unload()
    {
        // Runs before the callback is cleared, so the rule can still reach onFilterAddRequested.
        this.Hook().Call(this);
        onFilterAddRequested = null;
    }

    /// <summary>
    /// Listens only while the component is active. Deactivated removes the same method, so turning
    /// the view off and on doesn't make one click count twice.
    /// </summary>
    protected override void Activated() => closeButton?.onClick.AddListener(OnCloseButtonClick);

    protected override void Deactivated() => closeButton?.onClick.RemoveListener(OnCloseButtonClick);
}

public class UIHouseDecorFilterDropdownScroller : ShortRuledGridScroller
{
    public UIHouseDecorFilterDropdownCell? cellPrefab;
    public Action<int, int>? onFilterSelectionChanged;

    public object? FilterParent { get; private set; }

    /// <summary>
    /// Neither Initialize nor OnUnload resets this, so a reused list keeps its old index until
    /// other code sets it.
    /// </summary>
    public int SelectedIndex { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, object filterParent, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        // Must precede InitializeData, so that the parent whose filters are listed is known when
        // the data is collected.
        FilterParent = filterParent;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (FilterParent, onFilterSelectionChanged) = (null, null);
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseDecorFilterDropdownScroller>(method);
}

public class UIHouseDecorFilterDropdownCell : EnhancedGridButtonCell
{
    public Label? filterText;
    /// <summary>
    /// Both colours start white, so the text shows no difference between selected and not selected
    /// until they are set.
    /// </summary>
    public Color selectedTextColor = Color.White, notSelectedTextColor = Color.White;
    public GameObject? selectedBg;
    public Action<object>? onSelected;

    public object? Filter { get; private set; }

    public void Initialize(object filter)
    {
        Filter = filter;
        this.Hook().Call(this, filter);
    }

    public void SetIsSelected(bool isSelected) => this.Hook().Call(this, isSelected);

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        // The rule receives only the cell, so it must get Filter and onSelected from it; this
        // method doesn't invoke the callback itself.
        this.Hook().Call(this);
    }

    public override void OnUnload()
    {
        // The base class unloads while Filter and onSelected are still set; they are dropped
        // afterwards, so a reused cell doesn't hold on to the old filter.
        base.OnUnload();
        (Filter, onSelected) = (null, null);
    }
}
