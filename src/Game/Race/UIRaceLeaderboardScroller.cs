using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIRaceLeaderboardScroller : EnhancedGridScroller
{
    public UIRaceLeaderboardCell? cellPrefab, cellSelfPrefab;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? EventId { get; private set; }

    public dbLeaderboardEntry<Avatar>[]? Entries { get; set; }

    public void PreInitialize() => this.Hook().Call(Game, GameView, this);

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, dbLeaderboardEntry<Avatar>[]? entries, bool isDelayLoad, bool isKeepPosition)
    {
        (Game, GameView, EventId, Entries) = (game, gameView, eventId, entries);
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public void Refresh(dbLeaderboardEntry<Avatar>[]? entries)
    {
        Entries = entries;
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnInitialize(bool isDelayLoad, bool isKeepPosition)
    {
        base.OnInitialize(isDelayLoad, isKeepPosition);
        this.Hook().Call(Game, GameView, this, isDelayLoad);
    }

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        (Game, GameView, EventId, Entries) = (null, null, null, null);
        base.OnUnload();
    }
}
