using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The climb: pick a box in each line, and get down with what you carry before the bees come.</summary>
public class UITowerGameView : GamePanel<GardenGame, GardenGameView>
{
    public UITowerGridView? UITowerGridView;
    public ParticleSystem? WinVFX;
    public UITowerRewardsWidget? RewardsWidget;

    /// <summary>Who climbs.</summary>
    public Transform? PetPlacement;

    public EventMediator? Mediator { get; private set; }

    public List<int>? FancyLineIds { get; private set; }

    public int CurrentLine { get; set; }

    /// <summary>The climb so far: a line that comes into view shows what was found there.</summary>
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
