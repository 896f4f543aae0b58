/*
 * One row of the scrolling tower, which holds the boxes of a line. Initialize binds the row to a
 * line and lets a hook build it, Refresh lets a hook update it, and OnUnload empties it for
 * another use.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UITowerGridLineView : EnhancedGridCell
{
    public UIObjectPool? BoxesPool;
    public GameObject? DimLayer;

    public EventMediator? Mediator { get; private set; }

    public Routine? BoxesHighlight { get; set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public UITowerGameView? TowerView { get; private set; }

    public List<UITowerGridBoxView> Boxes { get; } = [];

    /// <summary>
    /// Is -1 while the row is bound to no line: before Initialize and again after OnUnload.
    /// </summary>
    public int LineId { get; private set; } = -1;

    public bool IsFancy { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, UITowerGameView towerView, EventMediator mediator, int boxesAmount,
        int lineId, bool isFancy)
    {
        (Game, GameView, TowerView, Mediator, LineId, IsFancy) = (game, gameView, towerView, mediator, lineId, isFancy);
        this.Hook().Call(game, gameView, towerView, this, mediator, boxesAmount);
    }

    public override void Refresh()
    {
        base.Refresh();
        // The amount of boxes given to Initialize isn't stored, so the current length of the list
        // is passed instead.
        this.Hook().Call(Game, GameView, TowerView, this, Boxes.Count);
    }

    public override void OnUnload()
    {
        (Mediator, BoxesHighlight, Game, GameView, TowerView, LineId, IsFancy) = (null, null, null, null, null, -1, false);
        BoxesPool?.ReleaseAll();
        // Releasing the pool doesn't empty this list. Each box that still exists is unloaded
        // through it, and only then is the list cleared.
        foreach (UITowerGridBoxView box in Boxes)
            if (box.IsAlive())
                box.Unload();
        Boxes.Clear();
        base.OnUnload();
    }
}
