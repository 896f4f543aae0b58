using System.Numerics;

namespace Lantern;

/// <summary>One press of the pointer from down to up, or its way over the screen. The same object is reused.</summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public int Button { get; internal set; }

    public int ClickCount { get; internal set; }

    public Vector2 Wheel { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>What lies under the pointer now.</summary>
    public Component? Over { get; internal set; }

    /// <summary>The camera that shows it.</summary>
    public Camera? Camera { get; internal set; }

    public Vector3 WorldPosition => (Camera ?? Camera.Main)?.ScreenToWorld(Position) ?? default;
}

/// <summary>Something whose press does not do the same every time. With another number it is another thing to the pointer.</summary>
public interface IChangingMeaning { int Meaning { get; } }

// What a component can be told by the pointer. Each goes to the first one, from the hit object upwards, that takes it.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

public interface IPointerUp { void OnPointerUp(PointerEvent e); }

public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }

public interface IDrag { void OnDrag(PointerEvent e); }

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

public interface IDrop { void OnDrop(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// <summary>Switched off, it takes its canvas, or a game view, out of the pointer's reach.</summary>
public sealed class Raycaster : Component;
