/*
 * Lets hooks fill and update the panel for choosing neighbours, and unloads the list and the
 * reroll button at the end.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player chooses which neighbours to invite.</summary>
public class NeighborSelectView : GamePanel<GardenGame, GardenGameView>
{
    public GameObject? selectionPanel, cooldownPanel;
    public NeighborScroller? scroller;
    public UICostButton? rerollButton;
    public Label? cdTimerText;

    public void Initialize(GardenGame game, GardenGameView gameView, Neighbor[] neighbors, bool isDelayLoad)
    {
        // Comes before the hook, so that the panel already knows its game and view when the hook
        // runs.
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, neighbors, isDelayLoad);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        scroller?.Unload();
        rerollButton?.Unload();
    }
}
