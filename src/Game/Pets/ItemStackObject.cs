using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A piece of a pile.</summary>
public class ItemStackObject : Component
{
    public GameObjectPoolChild? poolChild;
    public Animator? animator;

    /// <summary>On its way out: it no longer belongs to a heap.</summary>
    public bool IsAnimating { get; set; }

    /// <summary>For the end of an animation.</summary>
    public void OnDestroyEvent() => this.Hook().Call(this);

    protected override void Activated() => this.Hook("OnEnable").Call(this);
}

/// <summary>A piece that flies from the pile to where it is wanted.</summary>
public class ItemStackFlyUp : Component, IUnloadable
{
    /// <summary>What rules may have the flight's animation say at its end.</summary>
    public const string Event_Done = "Done";

    public BezierCurve? curve;

    /// <summary>Moves the piece along it.</summary>
    public BezierCurveFollow? curveFollow;

    [RuntimeOnly] public Action? onDone;

    /// <summary>For the end of the flight.</summary>
    public void Anim_OnFlyUpDone() => onDone?.Invoke();

    public void Unload() => onDone = null;
}
