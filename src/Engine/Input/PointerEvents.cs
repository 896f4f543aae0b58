using System.Numerics;

namespace Lantern;

/// <summary>The state of the pointer, its press and its drag, as passed to all pointer events. The same object is reused.</summary>
public sealed class PointerEvent
{
    /// <summary>While the pointer rests during a drag, <see cref="Velocity"/> decays: this share of it is left after a second.</summary>
    private const float KeptWhenHeldStill = 1e-5f;

    /// <summary>
    /// <see cref="Velocity"/> is measured over this many seconds at least. Many mice report only 125 positions a second, many touchscreens
    /// 60: on a fast screen, most frames see no movement, and the others that of several frames.
    /// </summary>
    private const float ShortestMeasured = 0.015f;

    /// <summary>How far the drag has moved since its speed was last measured, in pixels, and how many seconds have passed.</summary>
    private Vector2 moved;
    private float passed;

    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public int Button { get; internal set; }

    public int ClickCount { get; internal set; }

    /// <summary>Whether the pointer is a finger on a touch screen.</summary>
    public bool IsTouch { get; internal set; }

    public Vector2 Wheel { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Whether the press has ended without effect: the pointer has left the component, or a drag has begun.</summary>
    public bool IsLost { get; internal set; }

    /// <summary>
    /// The speed of the drag in pixels a second. The frame of the release doesn't count: the pointer moved only for a part of it.
    /// </summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>The component that lies under the pointer now.</summary>
    public Component? Over { get; internal set; }

    /// <summary>The camera that shows the component under the pointer.</summary>
    public Camera? Camera { get; internal set; }

    public Vector3 WorldPosition => WorldAt(Position);

    public Vector3 PressWorldPosition => WorldAt(PressPosition);

    private Vector3 WorldAt(Vector2 pixel) => (Camera ?? Camera.Main)?.ScreenToWorld(pixel) ?? default;

    internal void BeginDrag() => (IsDragging, Velocity, moved, passed) = (true, default, default, 0);

    internal void Drag() => moved += Delta;

    internal void EndFrame()
    {
        passed += Clock.UnscaledDelta;
        if (passed < ShortestMeasured)
            return;
        Vector2 speed = moved / passed;
        Velocity = moved == Vector2.Zero ? Velocity * MathF.Pow(KeptWhenHeldStill, passed)
            : Velocity == Vector2.Zero ? speed
            : (Velocity + speed) / 2;
        (moved, passed) = (Vector2.Zero, 0);
    }
}

/// <summary>
/// A component whose press has different effects at different times. When <see cref="Meaning"/> changes, presses are ignored for a moment,
/// as on a component that has just appeared.
/// </summary>
public interface IChangingMeaning { int Meaning { get; } }

/// <summary>
/// Marks a component whose press costs the player something. It ignores a click that has also brought the window to the front.
/// </summary>
public interface ICostly;

/// <summary>
/// Marks a graphic on a screen canvas that only hides a part of the world: clicks don't reach the world through it, but drags do.
/// </summary>
public interface IHidesWorld;

// One interface for each pointer event. An event goes to the object under the pointer or, if that has no handler for it, to the nearest
// object above it in the tree that has one. Enter and exit go to each object that the pointer enters or leaves; an object stays entered
// while the pointer is over one of its descendants.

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
    /// Whether the component can be dragged in this direction. <paramref name="way"/> is the drag distance in pixels; an axis on which it
    /// is below the drag threshold is 0.
    /// </summary>
    bool Follows(Vector2 way) => true;
}

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

public interface IDrop { void OnDrop(PointerEvent e); }

public interface IScroll
{
    /// <summary>How far a page key scrolls, in notches of the wheel: a little less than what can be seen.</summary>
    float Page => 1;

    void OnScroll(PointerEvent e);
}

/// <summary>A component that keeps moving by itself after a drag. A press that stops it clicks nothing, but can become a drag.</summary>
public interface IGlide
{
    /// <summary>Stops the movement; returns false if the component wasn't moving.</summary>
    bool StopGlide();
}

/// <summary>
/// Lets the pointer hit the canvas on its object, or the world that the camera on its object shows. While it is disabled, they can't be
/// hit.
/// </summary>
public sealed class Raycaster : Component;
