/*
 * Keeps the state of one box and passes its setup and its taps to hooks. Initialize gives the box
 * its place in the tower, and InitializeLoot gives it its contents, which are shown by the item
 * view. The animated picture is a separate world view that this class destroys in Unload.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One box in a line of the tower: receives the tap, and shows what was in the box.</summary>
public class UITowerGridBoxView : Component, IUnloadable
{
    public TolAssetPrefab MyWorldViewPrefab = new();
    public UIButton? button;
    public UITowerItemView? LootInfo;
    public Transform? RandomShiftGroup;
    public GameObject? LootGroup;

    public bool IsVisible { get; set; }

    public EventMediator? Mediator { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public UITowerGameView? TowerView { get; private set; }

    public PetTowerGridItemData? Data { get; private set; }

    public UITowerGridBoxWorldView? MyWorldView { get; set; }

    public Vector2Int Coord { get; private set; }

    public bool IsFancy { get; private set; }

    public bool IsRevealed { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, UITowerGameView towerView, EventMediator mediator, Vector2Int coord,
        bool isFancy, bool isRevealed)
    {
        (Game, GameView, TowerView, Mediator, Coord, IsFancy, IsRevealed) = (game, gameView, towerView, mediator, coord, isFancy,
            isRevealed);
        this.Hook().Call(game, gameView, towerView, this, mediator, coord, isFancy, isRevealed);
    }

    /// <summary>
    /// Sets Data, but leaves the mediator, the coordinate and the two flags as Initialize stored
    /// them.
    /// </summary>
    public void InitializeLoot(BaseGame game, BaseGameView gameView, UITowerGameView towerView, PetTowerGridItemData data)
    {
        (Game, GameView, TowerView, Data) = (game, gameView, towerView, data);
        this.Hook().Call(game, gameView, towerView, this, data);
    }

    private void OnButtonClick()
    {
        // A tap that comes before Initialize or after Unload finds no game and is ignored.
        if (Game != null)
            this.Hook().Call(Game, GameView, TowerView, this);
    }

    /// <summary>
    /// Also moves the shift group back to zero, so that a box that is used again doesn't start with
    /// its old offset.
    /// </summary>
    public void Unload()
    {
        (Mediator, Game, GameView, TowerView, Data, IsFancy, IsRevealed, Coord) = (null, null, null, null, null, false, false, default);
        LootInfo?.Unload();
        // The world view has its own GameObject, which has to be destroyed separately. The check
        // skips a box without one, or one whose view is gone already.
        if (MyWorldView.IsAlive())
            GameObject.Destroy(MyWorldView.GameObject);
        (RandomShiftGroup as RectTransform)?.AnchoredPosition = Vector2.Zero;
    }
}
