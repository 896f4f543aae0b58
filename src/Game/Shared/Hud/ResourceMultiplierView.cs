using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A badge at a counter: how many times as much comes in while a boost runs.</summary>
public class ResourceMultiplierView : Component, IUnloadable
{
    public GameObject? panel;
    public Label? multiplierText;

    /// <summary>What it counts, for rules that have more than one badge.</summary>
    public SpecType specType { get; set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>A boost ends by itself, and nobody tells.</summary>
    public void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);

    public void Unload()
    {
        Hearing.Stop(this);
        (Game, GameView) = (null, null);
    }
}
