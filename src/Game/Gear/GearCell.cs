/*
 * Grid cell for a piece of gear, identified by its ID. A hook fills it on Initialize and again on
 * Refresh, which relies on the stored game and view.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class GearCell : EnhancedGridCell
{
    public UIButton? button;
    public GearInfoCell? gearInfoCell;

    /// <summary>Panel that shows how many equal pieces the cell stands for.</summary>
    public GameObject? countPanel;

    public Label? countText;
    public Action<long>? onClick;

    public long GearId { get; private set; }

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long gearId)
    {
        (Game, GameView, GearId) = (game, gameView, gearId);
        this.Hook().Call(game, gameView, this, gearId);
        // Comes after the hook, so a subclass that overrides it works on a cell that is already
        // filled.
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public override void Refresh()
    {
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>
    /// Clears the click callback and sets the ID to 0, so both must be supplied again before reuse.
    /// </summary>
    public override void OnUnload()
    {
        gearInfoCell?.Unload();
        (onClick, Game, GameView, GearId) = (null, null, null, 0);
        base.OnUnload();
    }

    private void OnButtonClick() => onClick?.Invoke(GearId);
}
