/*
 * Shows a caller's list of chests in a grid, whose rules come from the hook that Rule returns.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists what the player won.</summary>
public class LootScroller : RuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    /// <summary>
    /// Hides the base property with a typed one; null if the base holds no game or another kind.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public List<LootChest> Chests { get; private set; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, List<LootChest> chests, bool isDelayLoad)
    {
        // The same list object, not a copy, so the caller's later changes show up in Chests.
        Chests = chests;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        // Don't clear the list: it belongs to the caller.
        Chests = [];
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
