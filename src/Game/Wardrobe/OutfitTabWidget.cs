/*
 * Passes tab changes and clicks from a UITabWidget to hooks, together with the game and view that
 * Initialize stored. Listening starts in Activated and ends in Deactivated, independently of
 * Initialize and Unload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The wardrobe's tabs, one for each slot.</summary>
public class OutfitTabWidget : Component, IUnloadable
{
    public UITabWidget? tabWidget;
    public List<UIAnchor?> anchorAlerts = [];

    /// <summary>The lock that is shown until the player can have a pet.</summary>
    public GameObject? petLock;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void Unload()
    {
        // Anchors and tabs are unloaded before the references are cleared; null entries are
        // skipped.
        anchorAlerts.ForEach(static a => a?.Unload());
        tabWidget?.Unload();
        (Game, GameView) = (null, null);
    }

    protected override void Activated()
    {
        if (tabWidget == null)
            return;
        // Must stay paired with the removal in Deactivated, or reactivation would make each event
        // arrive twice.
        tabWidget.onTabChanged += OnTabChanged;
        tabWidget.onTabClick += OnTabClick;
    }

    protected override void Deactivated()
    {
        if (tabWidget == null)
            return;
        tabWidget.onTabChanged -= OnTabChanged;
        tabWidget.onTabClick -= OnTabClick;
    }

    private void OnTabChanged(int tabIndex, bool isDisplay)
    {
        // The component may be active without a game, before Initialize or after Unload; such
        // events are dropped.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex, isDisplay);
    }

    private void OnTabClick(int tabIndex)
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex);
    }
}
