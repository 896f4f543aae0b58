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

    public override void OnUnload()
    {
        SelectedGearIds.Clear();
        onGearSelectChanged = null;
        base.OnUnload();
    }

    /// <summary>What there is, and how it is shown, has rules of its own.</summary>
    protected override HookRef Rule(string method) => method is "InitializeData" or "UpdateCell" ? this.Hook(method) : base.Rule(method);
}
