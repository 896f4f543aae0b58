/*
 * Binds a part of the view to its game from Initialize to Unload, with empty methods for
 * subclasses to override. Game and GameView are set before OnInitialize and cleared only after
 * OnUnload, so both overrides can use them.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for one part of a mode's view. The view initializes and updates its parts.</summary>
public abstract class BaseGameSubView : Component, IUnloadable
{
    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        OnInitialize();
    }

    public void PostInitialize() => OnPostInitialize();

    public void Unload()
    {
        // Game is null before Initialize and after Unload, so a repeated Unload returns here and
        // doesn't run OnUnload again.
        if (Game == null)
            return;
        EventBinding.Stop(this);
        OnUnload();
        (Game, GameView) = (null, null);
    }

    public virtual void OnPostInitialize() { }

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnViewDisplayChanged(bool newDisplay) { }

    public virtual void OnHeadsUpDisplayChanged(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources) { }

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }
}
