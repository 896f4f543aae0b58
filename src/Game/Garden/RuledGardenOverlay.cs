namespace Tolvane.Merrowdale.View;

/// <summary>Base class of garden panels that are filled, updated and unloaded by rules of their own.</summary>
public abstract class RuledGardenOverlay : GamePanel<GardenGame, GardenGameView>
{
    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        Rule(nameof(Initialize)).Call(game, gameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        Rule(nameof(OnUpdateFourFPS)).Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        if (Game != null)
            Rule(nameof(OnUnload)).Call(Game, GameView, this);
        base.OnUnload();
    }

    protected abstract HookRef Rule(string method);
}
