using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What there is to do today.</summary>
public class BattlePassTaskWidget : Component, IUnloadable
{
    public Label? timerText;

    /// <summary>Takes the room of what is done.</summary>
    public RectTransform? below;

    /// <summary>One place for each row.</summary>
    public UIAnchor[] anchorQuestCellViews = [];

    public List<BPTask> Tasks { get; set; } = [];

    /// <summary>A task being ticked off, for rules that show it.</summary>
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
        // Rules may have handed it the season's own list.
        (Game, GameView, Tasks) = (null, null, []);
    }
}
