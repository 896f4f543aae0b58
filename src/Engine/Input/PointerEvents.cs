using System.Numerics;

namespace Lantern;

/// <summary>One press of the pointer from down to up, or its way over the screen. The same object is reused.</summary>
public sealed class PointerEvent
{
    /// <summary>What is left of the speed after a second in which the hand rests.</summary>
    private const float KeptWhenHeldStill = 1e-5f;

    /// <summary>The drag's way in this frame.</summary>
    private Vector2 moved;

    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public int Button { get; internal set; }

    public int ClickCount { get; internal set; }

    public Vector2 Wheel { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The press has ended without effect: the pointer has left the thing, or something follows the drag.</summary>
    public bool IsLost { get; internal set; }

    /// <summary>
    /// How fast the hand that drags is, in pixels a second. The frame in which it lets go doesn't count: it moved for a part of that only.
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

/// <summary>Something whose press does not do the same every time. With another number it is another thing to the pointer.</summary>
public interface IChangingMeaning { int Meaning { get; } }

/// <summary>Its press costs something: a click that has only brought the window back doesn't count there.</summary>
public interface ICostly;

// What a component can be told by the pointer. Each goes to the first one, from the hit object upwards, that takes it.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

public interface IPointerUp { void OnPointerUp(PointerEvent e); }

public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }

public interface IDrag
{
    void OnDrag(PointerEvent e);

    /// <summary>Whether it can go where the pointer goes: so many pixels, and nothing in a direction that is not meant.</summary>
    bool Follows(Vector2 way) => true;
}

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

public interface IDrop { void OnDrop(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// <summary>Runs on by itself after a drag. A press there stops it and does nothing else.</summary>
public interface IGlide
{
    /// <summary>False when it stood still already.</summary>
    bool StopGlide();
}

/// <summary>Switched off, it takes its canvas, or a game view, out of the pointer's reach.</summary>
public sealed class Raycaster : Component;
