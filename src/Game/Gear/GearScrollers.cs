/*
 * Lists gear in a grid, either to browse one slot or to choose gear to use up.
 * GearScroller.Initialize stores its arguments, has InitializeData prepare the data and then
 * starts the grid, whose cell counts, prefabs and contents come from the overrides.
 * GearSelectScroller replaces the steps for data and cell contents and adds a selection. GearCell
 * keeps one gear ID and passes clicks on through onClick, while GearInfoCell shows the gear and
 * the mark for gear that is worn.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's gear of one slot, and the blueprints for more.</summary>
public class GearScroller : EnhancedGridScroller
{
    public GearCell? gearCellPrefab, blueprintCellPrefab;

    public GearSlot GearSlot { get; private set; }

    public List<long> GearIds { get; } = [];

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, GearSlot gearSlot, bool isDelayLoad)
    {
        (Game, GameView, GearSlot) = (game, gameView, gearSlot);
        // Runs before OnInitialize so that the data is ready when the grid needs it. The call is
        // virtual, so a GearSelectScroller prepares its own data here.
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public virtual void InitializeData() => this.Hook().Call(Game, GameView, this);

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        (Game, GameView, GearSlot) = (null, null, GearSlot.None);
        // Emptied, not replaced: the property has no setter, so the same list serves the next
        // Initialize.
        GearIds.Clear();
        base.OnUnload();
    }
}

/// <summary>Gear to choose from, for feeding it to another piece.</summary>
public class GearSelectScroller : GearScroller
{
    public Action? onGearSelectChanged;

    public long GearId { get; private set; }

    public List<long> SelectedGearIds { get; } = [];

    public bool IsInteractable { get; set; }

    /// <summary>
    /// Game, GameView and GearSlot have private setters in GearScroller, so only the inherited
    /// Initialize can fill them. This overload does not call it and gives the game and view to the
    /// hook instead.
    /// </summary>
    public void Initialize(GardenGame game, GardenGameView gameView, long gearId, bool isInteractable, bool isDelayLoad)
    {
        (GearId, IsInteractable) = (gearId, isInteractable);
        this.Hook().Call(game, gameView, this, isDelayLoad, gearId, isInteractable);
    }

    public void SetIsInteractable(bool isInteractable) => this.Hook().Call(Game, GameView, this, isInteractable);

    public override void InitializeData() => this.Hook().Call(Game, GameView, this);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        SelectedGearIds.Clear();
        // Drops all subscribers at once, so a listener has to subscribe again after an unload, as
        // GearLevelUpView does in its Initialize.
        onGearSelectChanged = null;
        base.OnUnload();
    }
}

public class GearCell : EnhancedGridCell
{
    public UIButton? button;
    public GearInfoCell? gearInfoCell;
    public Action<long>? onClick;

    public long GearId { get; private set; }

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long gearId)
    {
        (Game, GameView, GearId) = (game, gameView, gearId);
        // Runs after the fields are set, so the hook can read them from the cell. OnInitialize
        // follows, which lets a subclass such as GearSelectCell build on what the hook has done.
        this.Hook().Call(game, gameView, this, gearId);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public override void Refresh()
    {
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>
    /// Clears onClick too, so that a cell used again does not call its former owner. It must be set
    /// anew before clicks have an effect.
    /// </summary>
    public override void OnUnload()
    {
        gearInfoCell?.Unload();
        (onClick, Game, GameView, GearId) = (null, null, null, 0);
        base.OnUnload();
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    /// <summary>
    /// Reads GearId at the time of the click, so a cell that now shows other gear reports the new
    /// ID.
    /// </summary>
    private void OnButtonClick() => onClick?.Invoke(GearId);
}

public class GearSelectCell : GearCell
{
    public GameObject? selectedPanel, dimPanel;

    [RuntimeOnly] public bool IsEquipped, IsSelected, IsInteractable;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Passes the new value to the hook and does not set IsSelected itself.
    /// </summary>
    public void SetIsSelected(bool isSelected) => this.Hook().Call(Game, GameView, this, isSelected);

    public void SetIsInteractable(bool isInteractable) => this.Hook().Call(Game, GameView, this, isInteractable);
}

/// <summary>A piece of gear, with a mark when one of the bears wears it.</summary>
public class GearInfoCell : Component, IUnloadable
{
    public GameObject? equippedPanel;
    public UIGearInfo? gearInfo;

    public long GearId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView? gameView, long gearId)
    {
        GearId = gearId;
        gearInfo?.Initialize(game, gameView, gearId);
        // Asks the game anew on each call, so Refresh also brings the mark up to date after gear
        // is put on or taken off.
        equippedPanel?.SetActive(game.IsGearEquipped(gearId));
    }

    public void Refresh(GardenGame game, GardenGameView? gameView, long gearId) => Initialize(game, gameView, gearId);

    public void Unload()
    {
        gearInfo?.Unload();
        GearId = 0;
    }
}
