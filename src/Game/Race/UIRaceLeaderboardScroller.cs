/*
 * Keeps the race's id and entries at hand for the rules while the base class runs the grid;
 * Initialize sets both and fills the grid, while Refresh replaces only the entries.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists all racers, the one with the most points first.</summary>
public class UIRaceLeaderboardScroller : ShortRuledGridScroller
{
    public UIRaceLeaderboardCell? cellPrefab, cellSelfPrefab;

    public string? EventId { get; private set; }

    public dbLeaderboardEntry<Avatar>[]? Entries { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, dbLeaderboardEntry<Avatar>[]? entries, bool isDelayLoad,
        bool isKeepPosition)
    {
        (EventId, Entries) = (eventId, entries);
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public void Refresh(dbLeaderboardEntry<Avatar>[]? entries)
    {
        // Has to come before the refresh, or code that reads Entries during it would get the old
        // list.
        Entries = entries;
        Refresh();
    }

    public override void OnUnload()
    {
        (EventId, Entries) = (null, null);
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
