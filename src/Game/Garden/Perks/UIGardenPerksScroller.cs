using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIGardenPerksScroller : EnhancedGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public Action<int>? onPerkBuyRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, bool isDelayLoad, bool isKeepPosition)
    {
        (Game, GameView) = (game, gameView);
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

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload() => (Game, GameView, onPerkBuyRequested) = (null, null, null);
}
