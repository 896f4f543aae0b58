/*
 * Holds the slot and the IDs behind a grid of gear, while the base class does the filling.
 * Initialize stores the slot before Fill, and OnUnload resets both before the base class unloads.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists the player's gear and blueprints for one slot.</summary>
public class GearScroller : ShortRuledGridScroller
{
    public GearCell? gearCellPrefab, blueprintCellPrefab;

    /// <summary>
    /// Narrows the base property; null when the base game is unset or of another type.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public GearSlot GearSlot { get; private set; }

    public List<long> GearIds { get; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, GearSlot gearSlot, bool isDelayLoad)
    {
        GearSlot = gearSlot;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        GearSlot = GearSlot.None;
        GearIds.Clear();
        base.OnUnload();
    }

    /// <summary>
    /// A subclass can override this to swap the hook of single methods by name.
    /// </summary>
    protected override HookRef Rule(string method) => this.Hook(method);
}
