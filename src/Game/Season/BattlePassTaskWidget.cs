using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists today's tasks of the season pass.</summary>
public class BattlePassTaskWidget : Component, IUnloadable
{
    public Label? timerText;

    /// <summary>The part of the panel below the tasks. It moves up when finished tasks disappear.</summary>
    public RectTransform? below;

    /// <summary>Anchors for the tasks, one for each row.</summary>
    public UIAnchor[] anchorQuestCellViews = [];

    public List<BPTask> Tasks { get; set; } = [];

    /// <summary>Animation of a completed task. Not used by the shipped logic module.</summary>
    public Routine? CompleteQuestCoroutine { get; set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this, true);
    }

    public void Unload()
    {
        if (Game == null)
            return;
        this.Hook("OnUnload").Call(Game, GameView, this);
        // Assign a new list instead of clearing this one: the rules may have set it to the season's saved list of tasks.
        (Game, GameView, Tasks) = (null, null, []);
    }
}
