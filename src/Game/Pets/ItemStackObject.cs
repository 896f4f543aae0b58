using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class ItemStackObject : Component
{
    public GameObjectPoolChild? poolChild;
    public Animator? animator;

    /// <summary>Whether the item is being removed and no longer belongs to a stack.</summary>
    public bool IsAnimating { get; set; }

    /// <summary>Called at the end of the animation that removes the item. The rule returns the item to its pool.</summary>
    public void OnDestroyEvent() => this.Hook().Call(this);

    protected override void Activated() => this.Hook("OnEnable").Call(this);
}

/// <summary>An item that flies from the stack to its target.</summary>
public class ItemStackFlyUp : Component, IUnloadable
{
    /// <summary>Name of the event that the animation can raise when the flight ends. Not used by the shipped logic module.</summary>
    public const string Event_Done = "Done";

    public BezierCurve? curve;

    /// <summary>The component that moves the item along the curve.</summary>
    public BezierCurveFollow? curveFollow;

    [RuntimeOnly] public Action? onDone;

    /// <summary>Called by the animation when the flight ends.</summary>
    public void Anim_OnFlyUpDone() => onDone?.Invoke();

    public void Unload() => onDone = null;
}
