/*
 * Ties a component to one bed and passes its life cycle on to hooks. Initialize stores the
 * references, OnUpdate runs a hook at a throttled rate, and Unload clears the references, after
 * which the component can be initialized again. At both ends the hook runs before the virtual
 * method that subclasses override.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of components that each show one state of a greenhouse bed.</summary>
public abstract class CropSlotViewCtrl : Component, IUnloadable
{
    private Ticker tickFourFPS = Ticker.FourFPS;

    public string? CropTemplateId { get; private set; }

    public int CropSlotIndex { get; private set; } = -1;

    public CropSlotView? CropSlotView { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, CropSlotView cropSlotView, string cropTemplateId, int cropSlotIndex)
    {
        (Game, GameView, CropSlotView, CropTemplateId, CropSlotIndex) = (game, gameView, cropSlotView, cropTemplateId, cropSlotIndex);
        Rule("OnInitialize").Call(game, gameView, cropSlotView, this);
        OnInitialize(game, gameView);
    }

    public virtual void OnInitialize(BaseGame game, BaseGameView gameView) { }

    public void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        if (tickFourFPS.Advance(deltaTime, out _))
            Rule("OnUpdateFourFPS").Call(game, gameView, CropSlotView, this, deltaTime);
    }

    public virtual void Unload()
    {
        // A set Game marks the component as initialized, so a second Unload, or one before
        // Initialize, does nothing.
        if (Game == null)
            return;
        // The references are cleared last, because the hook and OnUnload may still need them.
        Rule("OnUnload").Call(Game, GameView, CropSlotView, this);
        OnUnload();
        (Game, GameView, CropSlotView, CropTemplateId, CropSlotIndex) = (null, null, null, null, -1);
    }

    public virtual void OnUnload() { }

    /// <summary>
    /// Names the base class, so that subclasses share its hooks.
    /// </summary>
    private static HookRef Rule(string method) => Hook.For<CropSlotViewCtrl>(method);
}

/// <summary>Shows a ripe bed being harvested and growing again.</summary>
public class CropSlotViewCtrlHarvesting : CropSlotViewCtrl
{
    public bool IsHarvested { get; set; }
}
