using System.Numerics;

namespace Lantern;

/// <summary>The state of the pointer, its press and its drag, as passed to all pointer events. The same object is reused.</summary>
public sealed class PointerEvent
{
    /// <summary>The share of the speed that is left after the pointer has rested for a second.</summary>
    private const float KeptWhenHeldStill = 1e-5f;

    /// <summary>How far the drag has moved in this frame.</summary>
    private Vector2 moved;

    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public int Button { get; internal set; }

    public int ClickCount { get; internal set; }

    public Vector2 Wheel { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The press has ended without effect: the pointer has left the component, or a drag has begun.</summary>
    public bool IsLost { get; internal set; }

    /// <summary>
    /// The speed of the drag in pixels a second. The frame of the release doesn't count: the pointer moved only for a part of it.
    /// </summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>What lies under the pointer now.</summary>
    public Component? Over { get; internal set; }

    /// <summary>The camera that shows it.</summary>
    public Camera? Camera { get; internal set; }

    public Vector3 WorldPosition => WorldAt(Position);

    public Vector3 PressWorldPosition => WorldAt(PressPosition);

    private Vector3 WorldAt(Vector2 pixel) => (Camera ?? Camera.Main)?.ScreenToWorld(pixel) ?? default;

    internal void BeginDrag() => (IsDragging, Velocity, moved) = (true, default, default);

    internal void Drag() => moved += Delta;

    internal void EndFrame()
    {
        Vector2 speed = moved / Math.Max(0.004f, Clock.UnscaledDelta);
        Velocity = moved == Vector2.Zero ? Velocity * MathF.Pow(KeptWhenHeldStill, Clock.UnscaledDelta)
            : Velocity == Vector2.Zero ? speed
            : (Velocity + speed) / 2;
        moved = Vector2.Zero;
    }
}

/// <summary>A component whose press doesn't always do the same. With another number, the pointer treats it as another component.</summary>
public interface IChangingMeaning { int Meaning { get; } }

/// <summary>
/// A component whose press costs the player something: a click that has only brought the window to the front doesn't count there.
/// </summary>
public interface ICostly;

// The pointer's events. Each goes to the first object with a handler for it, from the hit one upwards; enter and exit go to all of them.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

public interface IPointerUp { void OnPointerUp(PointerEvent e); }

public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }

public interface IDrag
{
    void OnDrag(PointerEvent e);

    /// <summary>
    /// Whether it can follow the pointer's way, in pixels. An axis on which the pointer hasn't gone far enough for a drag is 0.
    /// </summary>
    bool Follows(Vector2 way) => true;
}

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

public interface IDrop { void OnDrop(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// <summary>A component that moves on by itself after a drag. A press there stops it and does nothing else.</summary>
public interface IGlide
{
    /// <summary>Returns false if it wasn't moving.</summary>
    bool StopGlide();
}

/// <summary>While disabled, the pointer can't hit its canvas, or the world of its camera.</summary>
public sealed class Raycaster : Component;
