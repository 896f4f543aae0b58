using System.Collections;

namespace Lantern;

/// <summary>
/// A part of a <see cref="GameObject"/>. Subclasses override the callbacks they need and call the base first. Order: Created, Activated,
/// FirstFrame, then EachFrame and LateFrame; Deactivated and Destroyed at the end. The components of an object that was never active get
/// none of them.
/// </summary>
public abstract class Component : EngineObject
{
    internal enum Stage : byte { New, Created, Active, Inactive }

    internal Stage LifeStage;
    internal bool HadFirstFrame;

    [Configured] private bool enabled = true;

    public GameObject GameObject { get; internal set; } = null!;

    public Transform Transform => GameObject.Transform;

    public override string Name
    {
        get => GameObject.Name;
        set => GameObject.Name = value;
    }

    /// <summary>
    /// Whether this component itself is enabled. On an active object, a change calls <see cref="Activated"/> or <see cref="Deactivated"/>.
    /// </summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            GameObject?.RefreshLife(this);
        }
    }

    public bool IsActiveAndEnabled => LifeStage == Stage.Active;

    // Callbacks, which subclasses override.

    /// <summary>Called once, as soon as the component's object is active, even if the component is disabled.</summary>
    protected internal virtual void Created() { }

    /// <summary>Called each time the component becomes active and enabled.</summary>
    protected internal virtual void Activated() { }

    protected internal virtual void Deactivated() { }

    /// <summary>Called once, before the component's first <see cref="EachFrame"/>.</summary>
    protected internal virtual void FirstFrame() { }

    protected internal virtual void EachFrame() { }

    /// <summary>Called after all updates, routines and animations of the frame.</summary>
    protected internal virtual void LateFrame() { }

    /// <summary>Called once, when the object or the component is destroyed, but only if <see cref="Created"/> was called before.</summary>
    protected internal virtual void Destroyed() { }

    protected internal virtual void ParentChanged() { }

    /// <summary>Called when the size of the object's <see cref="RectTransform"/> has changed.</summary>
    protected internal virtual void RectChanged() { }

    /// <summary>Called when an animator has just written values into this object's components.</summary>
    protected internal virtual void ValuesAnimated() { }

    protected internal virtual void AppPaused() { }

    protected internal virtual void AppResumed() { }

    protected internal virtual void AppQuitting() { }

    // Shortcuts to the methods of the game object that find other components.

    public T? GetComponent<T>() where T : class => GameObject.GetComponent<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class =>
        GameObject.GetComponentInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>() where T : class => GameObject.GetComponentInParent<T>();

    // Routines and delayed calls.

    /// <summary>
    /// Runs an iterator as a coroutine: its first step now, the others in later frames. The routine is stopped when this component is
    /// destroyed or the object is deactivated.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Routines.StopAll(this);

    /// <summary>Calls an operation after some seconds of game time, also while the object is inactive.</summary>
    public void CallLater(Action operation, float seconds) => DelayedCalls.Add(this, operation, seconds);

    public void CancelCalls(Action operation) => DelayedCalls.Cancel(this, operation);
}
