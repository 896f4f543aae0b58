/*
 * Connects the dialog and HUD button for the next story to the hooks that hold their behaviour.
 * The dialog's Initialize stores the game, view and story ID, starts listening for story ID
 * changes and then calls its hook; OnUnload undoes this. The HUD button and its anchor keep no
 * state of their own and pass on the garden game and view.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Who has something to tell, and a button to hear it.</summary>
public class StartNextStoryDialog : UIOverlay
{
    public UIUnitInfo? unitInfo;
    public Label? storyTitleText, requirementText;
    public GameObject? completedIcon, inProgressPanel;
    public UIButton? startButton;
    public Action? onStart;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? StoryId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string storyId)
    {
        (Game, GameView, StoryId) = (game, gameView, storyId);
        // Must be matched by the call in OnUnload, or the game would keep calling a dialog that
        // has been unloaded.
        game.ModelEventStoryIdUpdated.Set(OnModelEventStoryIdUpdated, isListening: true);
        this.Hook().Call(Game, GameView, this, storyId);
    }

    public override void OnUnload()
    {
        // Runs before the fields are cleared, so the hook can still use the game, view and
        // StoryId.
        this.Hook().Call(Game, GameView, this);
        Game?.ModelEventStoryIdUpdated.Set(OnModelEventStoryIdUpdated, isListening: false);
        (Game, GameView, StoryId) = (null, null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        // Added on activation and removed on deactivation, so that showing the dialog again does
        // not make one tap count twice.
        startButton?.onRelease.AddListener(OnStartButtonClick);
    }

    protected override void Deactivated()
    {
        startButton?.onRelease.RemoveListener(OnStartButtonClick);
        base.Deactivated();
    }

    private void OnStartButtonClick() => this.Hook().Call(Game, GameView, this, StoryId);

    private void OnModelEventStoryIdUpdated(ModelEventStoryIdUpdatedData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>Shows that somebody waits with a story.</summary>
public class NextStoryHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    /// <summary>
    /// Ignores both arguments and passes the button's own GardenGame and GardenGameView.
    /// </summary>
    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class NextStoryHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
