/*
 * Connects the tower to a scrolling list that asks for its cells by index. The count, the prefab
 * and the contents of the cells all come from hooks, which work with the game and view stored by
 * Initialize. Lines keeps the row views so that OnUnload can unload them. Apart from that, a
 * coroutine slides the frame from one line to another.
 */
using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The lines of the tower, with a frame around the current one.</summary>
public class UITowerGridView : TolEnhancedGridScroller
{
    public TolAssetPrefab CellPrefab = new();
    public FollowObject? CurrentLineBorder;
    public Label? CurrentLineText;

    public EventMediator? Mediator { get; private set; }

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public UITowerGameView? TowerView { get; private set; }

    public Vector2Int TowerSize { get; private set; }

    public UITowerGridLineView?[]? Lines { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, UITowerGameView towerView, EventMediator mediator,
        Vector2Int towerSize)
    {
        (Game, GameView, TowerView, Mediator, TowerSize) = (game, gameView, towerView, mediator, towerSize);
        this.Hook().Call(game, gameView, this, towerView, mediator, towerSize);
        // Comes after the fields are set, because GetCellCount answers 0 as long as there is no
        // game.
        OnInitialize(isDelayLoad: false, isKeepPosition: true);
    }

    /// <summary>Shows the lines on the screen again, as the tower is now.</summary>
    public void Refresh() => this.Hook().Call(Game, GameView, this, TowerView);

    public override void OnUnload()
    {
        // Needs the game, the view and the lines, so it runs before they are cleared.
        this.Hook("Unload").Call(Game, GameView, this, TowerView);
        (Game, GameView, TowerView, Mediator, TowerSize) = (null, null, null, null, default);
        // Both the array and its entries can be null, for example when a line has no row view.
        foreach (UITowerGridLineView? line in Lines ?? [])
            line?.Unload();
        Lines = null;
        base.OnUnload();
    }

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) =>
        this.Hook().Ask<EnhancedGridCell?, GardenGame?, GardenGameView?, UITowerGridView, int>(null, Game, GameView, this, dataIndex);

    /// <summary>
    /// Without a game the list is empty, and the hook isn't asked.
    /// </summary>
    public override int GetCellCount(VirtualGrid grid) => Game == null ? 0 : this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateChildCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    /// <summary>Moves the frame to a line. Reads the line's position in each frame, since the list may be scrolling.</summary>
    public IEnumerator MoveCurrentLineBorderTo(Transform? newTarget, float duration)
    {
        // Without a frame or a target there is nothing to move, and the coroutine ends at once.
        if (!CurrentLineBorder.IsAlive() || !newTarget.IsAlive())
            yield break;
        // Following is switched off during the slide, so that it doesn't compete with the
        // positions set below.
        CurrentLineBorder.Enabled = false;
        Vector3 start = CurrentLineBorder.Transform.Position;
        for (float t = 0; t < duration;)
        {
            // Time is added before the position is computed, so the last step reaches the target
            // exactly. With a duration of 0.3 and frames of 0.2 seconds, t becomes 0.2 and then
            // 0.4, which is clamped to k = 1. A duration of 0 skips the loop.
            t += Clock.Delta;
            float k = Math.Clamp(t / duration, 0, 1);
            // The polynomial eases the movement in and out: k = 0.25 gives about 0.16, 0.5 gives
            // 0.5 and 1 gives 1.
            CurrentLineBorder.Transform.Position = Vector3.Lerp(start, FollowObject.GetTargetWorldPos(newTarget), k * k * (3 - 2 * k));
            yield return null;
        }
        // From here the frame follows the new line by itself, also when the list scrolls.
        CurrentLineBorder.Enabled = true;
        CurrentLineBorder.SetTarget(newTarget);
    }
}
