using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Gear to choose from, for feeding it to another piece.</summary>
public class GearSelectScroller : GearScroller
{
    public Action? onGearSelectChanged;

    public long GearId { get; private set; }

    public List<long> SelectedGearIds { get; } = [];

    public bool IsInteractable { get; set; }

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
        onGearSelectChanged = null;
        base.OnUnload();
    }
}
