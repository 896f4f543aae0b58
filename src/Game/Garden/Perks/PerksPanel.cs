/*
 * Lists the perks for sale in a grid and passes a purchase request back to whoever set the
 * callback. The panel binds the game and lets a hook fill it. The scroller remembers the game and
 * view, because the grid calls it with grid arguments only and its hooks need both. Each cell
 * holds one option and reports a click through a delegate.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everything that can be bought for the garden now, the cheapest first.</summary>
public class UIGardenPerksView : GamePanel<GardenGame, GardenGameView>
{
    public UIGardenPerksScroller? scroller;

    /// <summary>What finished gardens have left.</summary>
    public UIObjectPool? keepsakes;

    /// <summary>Floors whose perks were bought while the panel was open.</summary>
    public List<string>? PerkLvledUpFloorIds { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        scroller?.Unload();
        keepsakes?.ReleaseAll();
        // Empties the list in place, so other holders of the same list see it emptied too.
        PerkLvledUpFloorIds?.Clear();
    }
}

public class UIGardenPerksScroller : EnhancedGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public Action<int>? onPerkBuyRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, bool isDelayLoad, bool isKeepPosition)
    {
        (Game, GameView) = (game, gameView);
        // Runs once Game and GameView are set, which its hook receives, and before the grid is set
        // up, so that the data hook comes ahead of the one in OnInitialize.
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public void InitializeData() => this.Hook().Call(Game, GameView, this);

    public override void OnInitialize(bool isDelayLoad, bool isKeepPosition)
    {
        base.OnInitialize(isDelayLoad, isKeepPosition);
        this.Hook().Call(Game, GameView, this, isDelayLoad);
    }

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public void RefreshAlerts() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// The cast gives the bare null a type, from which the type of the answer can be inferred.
    /// </summary>
    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    /// <summary>
    /// Drops the callback as well, so it has to be set again before the list is reused.
    /// </summary>
    public override void OnUnload() => (Game, GameView, onPerkBuyRequested) = (null, null, null);
}

public class UIGardenPerkCell : EnhancedGridCell
{
    public UIAnchor? anchorIcon, anchorAlert;
    public Image? cropIcon;
    public Label? nameText, descText;
    public UICostButton? buyButton;

    public Action? onBuyRequested { get; set; }

    public AutoUpgradeOption Perk { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, AutoUpgradeOption perk)
    {
        Perk = perk;
        this.Hook().Call(game, gameView, this, perk);
    }

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        (onBuyRequested, Perk) = (null, default);
    }

    protected override void Activated()
    {
        base.Activated();
        // Assigning replaces the handler instead of adding one, so repeated activation still gives
        // one call per click.
        buyButton?.onClick = OnBuyButtonClick;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        buyButton?.onClick = null;
    }

    /// <summary>
    /// Reads the delegate at the time of the click, so it may be set after activation; while it is
    /// null, a click does nothing.
    /// </summary>
    private void OnBuyButtonClick() => onBuyRequested?.Invoke();
}
