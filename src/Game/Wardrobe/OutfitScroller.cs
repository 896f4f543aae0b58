/*
 * Connects one gear slot's list to the shared grid filling of RuledGridScroller. Initialize stores
 * the slot and starts Fill, and OnUnload resets the slot and the ids before the base class
 * unloads.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists all outfits or pets for one slot.</summary>
public class OutfitScroller : RuledGridScroller
{
    public OutfitCellBase? outfitCellPrefab;

    public GearSlot GearSlot { get; private set; }

    public List<string> TemplateIds { get; } = [];

    protected override string CellRule => "UpdateChildCell";

    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot, bool isDelayLoad)
    {
        // Set before Fill, so that code reached from Fill reads the new slot.
        GearSlot = outfitSlot;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        GearSlot = GearSlot.None;
        TemplateIds.Clear();
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
