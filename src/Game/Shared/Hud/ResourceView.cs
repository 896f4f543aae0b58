/*
 * Ties a resource counter to a game and its view from Initialize until Unload. Initialize sets
 * both properties, starts the event bindings and the multiplier badge, then calls OnInitialize.
 * Unload lets subclasses clean up first, then releases the rest.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A counter that shows the amount of one resource.</summary>
public class ResourceView : Component, IUnloadable, IHasTooltip
{
    public SpecType specType;
    public UIResourceInfo? resourceInfo;
    public UIButton? button, plusButton;
    public ResourceMultiplierView? multView;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>The point to which icons of gained resources fly.</summary>
    public Vector3 Target => Transform.Position;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        multView?.Initialize(game, gameView);
        OnInitialize();
    }

    protected virtual void OnInitialize() => Hook.For<ResourceView>("OnInitialize").Call(Game, GameView, this);

    protected virtual void OnUnload() { }

    public virtual void Unload()
    {
        // Must come before Game is cleared: ResourceHeartLvlView unsubscribes through Game?.,
        // which would silently do nothing on null.
        OnUnload();
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
        resourceInfo?.OnUnload();
        multView?.Unload();
    }
}
