using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel of the tower game: the player picks a box in each line, and tries to leave with the loot before picking one with bees.
/// </summary>
public class UITowerGameView : GamePanel<GardenGame, GardenGameView>
{
    public UITowerGridView? UITowerGridView;
    public ParticleSystem? WinVFX;
    public UITowerRewardsWidget? RewardsWidget;

    /// <summary>The point at which the climbing pet stands.</summary>
    public Transform? PetPlacement;

    public EventMediator? Mediator { get; private set; }

    public List<int>? FancyLineIds { get; private set; }

    public int CurrentLine { get; set; }

    /// <summary>The state of the climb. It is needed to show what was found in a line that scrolls into view again.</summary>
    public PetTowerData? Climb { get; set; }

    public Vector2Int Size { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, EventMediator mediator, Vector2Int size, List<int> fancyLineIds)
    {
        (Mediator, Size, FancyLineIds) = (mediator, size, fancyLineIds);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, mediator, size);
    }

    public bool IsFancyLine(int lineId) => FancyLineIds!.Contains(lineId);

    public override void OnUnload()
    {
        if (Game == null)
            return;
        this.Hook().Call(Game, GameView, this);
        (Mediator, FancyLineIds, CurrentLine, Climb, Size) = (null, null, 0, null, default);
        StopAllRoutines();
        RewardsWidget?.Unload();
        UITowerGridView?.Unload();
        base.OnUnload();
    }
}
