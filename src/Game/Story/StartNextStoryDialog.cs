/*
 * Binds the dialog to a game and story, and forwards opening, the start button and unloading to
 * hooks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows who wants to tell a story, with the button that starts it.</summary>
public class StartNextStoryDialog : GamePanel<BaseGame, BaseGameView>
{
    public UIUnitInfo? unitInfo;
    public Label? storyTitleText, requirementText;
    public GameObject? completedIcon, inProgressPanel;
    /// <summary>
    /// The handler is named by a string, so renaming OnStartButtonClick means changing it here too.
    /// </summary>
    [Calls("OnStartButtonClick", "onRelease")] public UIButton? startButton;
    public Action? onStart;

    public string? StoryId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string storyId)
    {
        StoryId = storyId;
        Bind(game, gameView);
        this.Hook().Call(Game, GameView, this, storyId);
    }

    private void OnStartButtonClick()
    {
        // Ignores a tap while no game is bound.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, StoryId);
    }

    public override void OnUnload()
    {
        // Called first, while StoryId is still set and the base class has not yet unloaded.
        this.Hook().Call(Game, GameView, this);
        StoryId = null;
        base.OnUnload();
    }
}
