using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class GardenPrestigeScroller : EnhancedGridScroller
{
    public TolAssetPrefab cellPrefab = new(), lastCellPrefab = new();

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public ChapterTemplate? ChapterTemplate { get; set; }

    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Start(this, Game!, GameView);
        this.Hook().Call(game, gameView, this);
        OnInitialize(isDelayLoad: true, isKeepPosition: true);
    }

    public void OnViewEventGardenPrestigeRequested(ViewEventGardenPrestigeRequestedData eventData) => ViewEventGardenPrestigeRequested?.Invoke(eventData);

    public override void OnPostInitialize() => this.Hook().Call(Game, GameView, this);

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        Hearing.Stop(this);
        (Game, GameView, ChapterTemplate) = (null, null, null);
    }
}
