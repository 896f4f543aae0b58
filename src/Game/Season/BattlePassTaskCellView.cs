/*
 * Binds one row to a task: Initialize stores the game, view and task before it calls the hook that
 * fills the row, so the hook can read them from the cell too. Unload drops these references and
 * releases the pooled reward objects.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one task: its progress, and the points that it gives.</summary>
public class BattlePassTaskCellView : Component, IUnloadable
{
    public Label? descText, progressText;
    public Image? progressBar;
    public UIObjectPool? uiRewardPool;
    public UIButton? claimButton;
    public GameObject? notCompletedPanel, claimedPanel;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public BPTask? Task { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, BPTask task)
    {
        (Game, GameView, Task) = (game, gameView, task);
        this.Hook().Call(game, gameView, this, task);
    }

    public void Unload()
    {
        (Game, GameView, Task) = (null, null, null);
        uiRewardPool?.ReleaseAll();
    }
}
