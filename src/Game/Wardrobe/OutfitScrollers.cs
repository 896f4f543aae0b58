/*
 * Forwards what happens to a wardrobe's grid, slot page and tab bar to hooks, passing the game,
 * the game view and the object itself. Each Initialize stores these references before its hook
 * runs, and unloading clears them. The grid asks hooks for its cell count and prefabs, while the
 * tab component listens to its UITabWidget between Activated and Deactivated. Game is null before
 * Initialize and after unloading, and the display and tab callbacks then skip their hooks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everything that fits one place of the body.</summary>
public class OutfitScroller : TolEnhancedGridScroller
{
    public GearSlot GearSlot { get; private set; }

    public List<string> TemplateIds { get; } = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot, bool isDelayLoad)
    {
        (Game, GameView, GearSlot) = (game, gameView, outfitSlot);
        // Runs before OnInitialize, so that the hook can prepare data such as TemplateIds before
        // the grid is set up.
        this.Hook("InitializeData").Call(game, gameView, this);
        // isKeepPosition is true for every call, also when the slot differs from the one before.
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>
    /// The hook picks the prefab for this index; the typed null is the fallback value.
    /// </summary>
    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    /// <summary>
    /// repeatIndex and both layouts aren't passed on, so a hook that needs them requires a change
    /// to this call.
    /// </summary>
    public override void UpdateChildCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex);

    public override void OnUnload()
    {
        (Game, GameView, GearSlot) = (null, null, GearSlot.None);
        // The list object stays the same for the scroller's lifetime, so it is emptied rather than
        // replaced.
        TemplateIds.Clear();
        base.OnUnload();
    }
}

/// <summary>The clothes of one place of the body, as a tab shows them.</summary>
public class OutfitSlotWidget : UIWidget
{
    public OutfitScroller? scroller;

    public GearSlot Slot { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public bool IsInitialized { get; set; }

    public bool IsNeedRefresh { get; set; }

    /// <summary>
    /// IsInitialized is already true when the hook runs. A further call overwrites the stored slot
    /// and runs the hook again.
    /// </summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot)
    {
        (Game, GameView, Slot, IsInitialized) = (game, gameView, outfitSlot, true);
        this.Hook().Call(game, gameView, this, outfitSlot);
    }

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnDisplay()
    {
        base.OnDisplay();
        // The widget can be displayed before Initialize has supplied a game; the hook is skipped
        // then.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        // The list is unloaded while this widget still has its game. Slot keeps its last value
        // afterwards, so IsInitialized is what tells whether it is in use.
        scroller?.Unload();
        (Game, GameView, IsInitialized) = (null, null, false);
        base.OnUnload();
    }
}

/// <summary>A tab for each place of the body.</summary>
public class OutfitTabWidget : Component, IUnloadable
{
    public UITabWidget? tabWidget;
    public List<UIAnchor?> anchorAlerts = [];

    /// <summary>While nobody can go along yet.</summary>
    public GameObject? petLock;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void SetTab(GearSlot slot) => this.Hook().Call(Game, GameView, this, slot);

    public OutfitSlotWidget? GetTab(GearSlot slot) => this.Hook().Ask((OutfitSlotWidget?)null, Game, GameView, this, slot);

    /// <summary>
    /// Falls back to GearSlot.None, so callers must expect a value that stands for no slot.
    /// </summary>
    public GearSlot GetCurrentTabSlot() => this.Hook().Ask(GearSlot.None, Game, GameView, this);

    public void Unload()
    {
        // Entries may be null, so each anchor is checked before it is unloaded.
        anchorAlerts.ForEach(static a => a?.Unload());
        tabWidget?.Unload();
        (Game, GameView) = (null, null);
    }

    protected override void Activated()
    {
        if (tabWidget == null)
            return;
        // Deactivated removes the same two handlers; without that, each new activation would add
        // them again and one click would run the hook several times.
        tabWidget.onTabChanged += OnTabChanged;
        tabWidget.onTabClick += OnTabClick;
    }

    protected override void Deactivated()
    {
        if (tabWidget == null)
            return;
        tabWidget.onTabChanged -= OnTabChanged;
        tabWidget.onTabClick -= OnTabClick;
    }

    private void OnTabChanged(int tabIndex, bool isDisplay)
    {
        // The handlers follow activation, not Initialize, so a tab event can arrive while there is
        // no game.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex, isDisplay);
    }

    private void OnTabClick(int tabIndex)
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex);
    }
}
