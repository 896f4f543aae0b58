namespace Tolvane.Merrowdale.View;

/// <summary>Lists the gear that the player can use up to level up another piece.</summary>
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

    public override void OnUnload()
    {
        SelectedGearIds.Clear();
        onGearSelectChanged = null;
        base.OnUnload();
    }

    /// <summary>
    /// Returns the hook for a method of the list. This class has rules of its own for the entries and cells; the others are those of the
    /// base class.
    /// </summary>
    protected override HookRef Rule(string method) => method is "InitializeData" or "UpdateCell" ? this.Hook(method) : base.Rule(method);
}
