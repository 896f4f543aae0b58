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
        GearIds.Clear();
        base.OnUnload();
    }
}
