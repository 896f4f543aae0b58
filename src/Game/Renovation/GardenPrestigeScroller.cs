/*
 * Binds the grid to a garden game, lets a hook prepare it and then starts it, and passes prestige
 * requests on to the handler that its owner has set.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists the gardens of a chapter in order.</summary>
public class GardenPrestigeScroller : ShortRuledGridScroller
{
    public TolAssetPrefab cellPrefab = new(), lastCellPrefab = new();

    /// <summary>
    /// Casts the base class's game, so it is null if none is bound or if it isn't a GardenGame.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public ChapterTemplate? ChapterTemplate { get; set; }

    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        // Runs before the grid starts, which lets the rule set ChapterTemplate in time.
        this.Hook().Call(Game, GameView, this);
        OnInitialize(isDelayLoad: true, isKeepPosition: true);
    }

    public void OnViewEventGardenPrestigeRequested(ViewEventGardenPrestigeRequestedData eventData) =>
        ViewEventGardenPrestigeRequested?.Invoke(eventData);

    public override void OnUnload()
    {
        ChapterTemplate = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
