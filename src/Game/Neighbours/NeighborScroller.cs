/*
 * Keeps the pairs to list and has the base class fill the grid, with its rules taken from hooks.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists the pairs of neighbours that the player can invite.</summary>
public class NeighborScroller : ShortRuledGridScroller
{
    public NeighborCell? cellPrefab;
    public Action<long>? onNeighborClick;

    /// <summary>
    /// Hides the base property to give the exact type; null if the game is of another type.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public Neighbor[] Neighbors { get; private set; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, Neighbor[] neighbors, bool isDelayLoad)
    {
        // Set before Fill, so that whatever runs during the filling sees the new pairs.
        Neighbors = neighbors;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        (Neighbors, onNeighborClick) = ([], null);
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
