/*
 * Joins the task list and the tier widget in one panel and leaves their setup and updates to
 * hooks. Initialize stores the id and binds the panel before its hook runs.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the season pass: today's tasks, and the tiers with their rewards.</summary>
public class BattlePassView : GamePanel<GardenGame, GardenGameView>
{
    public BattlePassTaskWidget? questView;
    public BattlePassWidget? battlePassWidget;

    public string? BattlePassId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string battlePassId)
    {
        BattlePassId = battlePassId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, battlePassId);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(Game, GameView, this, deltaTime);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        // Has to run before the two children unload, because they then drop their game, view,
        // tasks and pass id.
        this.Hook("OnUnload").Call(Game, GameView, this);
        questView?.Unload();
        battlePassWidget?.Unload();
    }
}
