/*
 * Shows one pair of neighbours in a list. Initialize keeps the game, the view and the pair, then
 * leaves the filling of the cell to a hook. OnUnload undoes this, so that the cell holds nothing
 * of its last pair when it is used again.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell for a pair of neighbours that the player can invite.</summary>
public class NeighborCell : EnhancedGridCell
{
    public UIAvatarIcon? avatar0, avatar1;
    public UIButton? infoButton;
    [Calls("OnFreeButtonClick")] public UIButton? buttonFree;
    public Label? totalLvlText, goldText;
    [Calls("OnCostButtonClick")] public UICostButton? buttonCost;
    [Calls("OnAdsButtonClick")] public UICostButton? buttonAds;
    public NeighborGearSlotView?[] gearSlots0 = [], gearSlots1 = [];
    public Action? onClick;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public Neighbor? Neighbor { get; private set; }

    /// <summary>The panel that was opened from this cell. It is closed when the cell is unloaded.</summary>
    public NeighborInfoView? InfoView { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Neighbor neighbor)
    {
        (Game, GameView, Neighbor) = (game, gameView, neighbor);
        // Runs after the properties are set, so the hook can also read them from the cell.
        this.Hook().Call(game, gameView, this, neighbor);
    }

    public override void OnUnload()
    {
        avatar0?.Unload();
        avatar1?.Unload();
        // Covers the slots of both bears. The arrays may contain null, which is skipped.
        foreach (NeighborGearSlotView? slot in gearSlots0.Concat(gearSlots1))
            slot?.Unload();
        // Must come before InfoView is cleared below, or the open panel could no longer be reached
        // and would stay open.
        if (InfoView.IsAlive())
            InfoView.RequestClose();
        buttonCost?.Unload();
        buttonAds?.Unload();
        (InfoView, onClick, Game, GameView, Neighbor) = (null, null, null, null, null);
        base.OnUnload();
    }
}
