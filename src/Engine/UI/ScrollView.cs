using System.Numerics;

namespace Lantern;

/// <summary>
/// Scrolls a content that is larger than its window, by dragging or by the mouse wheel. The content glides on after a drag and springs back
/// at its ends.
/// </summary>
public class ScrollView : Component, IBeginDrag, IDrag, IEndDrag, IScroll, IGlide
{
    private const float KeptSpeedPerSecond = 0.135f, SpringSeconds = 0.1f, WheelUnits = 130f, WheelSeconds = 0.06f;

    /// <summary>
    /// The share of the drag distance by which the content moves while it is beyond its ends. The same share applies on the way back, so
    /// that a drag that returns to its start leaves the content where it was.
    /// </summary>
    public const float GivenPastEnd = 0.35f;

    /// <summary>
    /// The speed, in units a second, below which the content seems to stand still. A press then goes to the control under the pointer
    /// instead of only stopping the content.
    /// </summary>
    private const float Creeping = 100;

    /// <summary>The part of the window by which a page key scrolls.</summary>
    private const float PagePart = 0.8f;

    /// <summary>
    /// The maximum length, in the window's own units, of the fade-out at an edge beyond which there is more content.
    /// </summary>
    private const float SoftEnd = 44f;

    public RectTransform? content;
    public bool horizontal;
    public bool vertical = true;

    public readonly Signal<Vector2> onScrolled = new();

    private Vector2 velocity, reported;

    /// <summary>The distance still to scroll after a turn of the mouse wheel, which is spread over several frames.</summary>
    private Vector2 wheelLeft;
    private bool isDragged;

    public bool IsDragged => isDragged;

    private RectTransform Window => (RectTransform)Transform;

    /// <summary>How far the content has moved from its start: right and up are positive.</summary>
    public Vector2 Offset
    {
        get => content!.AnchoredPosition;
        set => content!.AnchoredPosition = value;
    }

    public Vector2 Velocity { get => velocity; set => (velocity, wheelLeft) = (value, default); }

    public float Page => PagePart * (vertical ? Window.Size.Y : Window.Size.X) / WheelUnits;

    /// <summary>How far the content can be scrolled.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, content!.Size - Window.Size);

    public virtual void OnBeginDrag(PointerEvent e)
    {
        isDragged = true;
        Velocity = Vector2.Zero;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        Vector2 held = Offset + Overshoot() * (1 / GivenPastEnd - 1) + Along(e.Delta / PixelsPerUnit), end = Clamped(held);
        Offset = end + (held - end) * GivenPastEnd;
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        isDragged = false;
        velocity = Along(e.Velocity / PixelsPerUnit) * (Overshoot() == Vector2.Zero ? 1 : GivenPastEnd);
    }

    /// <summary>Whether the content can be dragged in this direction. Content that fits into the window can't.</summary>
    public bool Follows(Vector2 way) => horizontal && way.X != 0 && Range.X > 1 || vertical && way.Y != 0 && Range.Y > 1;

    public bool StopGlide()
    {
        bool wasGliding = velocity.Length() > Creeping;
        Velocity = Vector2.Zero;
        return wasGliding;
    }

    public void OnScroll(PointerEvent e)
    {
        velocity = Vector2.Zero;
        Vector2 at = Clamped(Offset), turned = Along(new Vector2((vertical ? 0 : e.Wheel.Y) - e.Wheel.X, -e.Wheel.Y));
        wheelLeft = Clamped(at + wheelLeft + turned * WheelUnits) - at;
    }

    /// <summary>Jumps to the start of the content and stops any movement.</summary>
    public void ScrollToStart() => (Offset, Velocity) = (Vector2.Zero, Vector2.Zero);

    protected internal override void LateFrame()
    {
        if (content == null)
            return;
        if (!isDragged)
            Glide();
        GetComponent<RectClip>()?.Softness = SoftEnds();
        if (Offset == reported)
            return;
        reported = Offset;
        onScrolled.Invoke(reported);
    }

    private Insets SoftEnds()
    {
        Vector2 before = new(-Offset.X, Offset.Y), after = Range - before;
        return new Insets(Soft(horizontal, before.X), Soft(vertical, before.Y), Soft(horizontal, after.X), Soft(vertical, after.Y));

        static float Soft(bool canScroll, float hidden) => canScroll ? Math.Clamp(hidden, 0, SoftEnd) : 0;
    }

    private void Glide()
    {
        float seconds = Clock.UnscaledDelta;
        Vector2 over = Overshoot();
        if (over != Vector2.Zero)
        {
            Offset -= over;
            if (over.Length() < 0.5f && velocity.Length() < Creeping)
                velocity = Vector2.Zero;
            else
                Offset += new Vector2(Spring.Step(over.X, 0, ref velocity.X, SpringSeconds, seconds),
                    Spring.Step(over.Y, 0, ref velocity.Y, SpringSeconds, seconds));
            return;
        }
        if (wheelLeft != Vector2.Zero)
        {
            Vector2 step = wheelLeft.Length() < 0.5f ? wheelLeft : wheelLeft * Math.Min(1, seconds / WheelSeconds);
            (Offset, wheelLeft) = (Offset + step, wheelLeft - step);
        }
        if (velocity == Vector2.Zero)
            return;
        Offset += velocity * seconds;
        velocity *= MathF.Pow(KeptSpeedPerSecond, seconds);
        if (velocity.Length() < 10)
            velocity = Vector2.Zero;
    }

    private Vector2 Along(Vector2 way) => new(horizontal ? way.X : 0, vertical ? way.Y : 0);

    private Vector2 Overshoot() => Offset - Clamped(Offset);

    /// <summary>Limits an offset to the range. Content starts at the upper left, so it scrolls up and to the left.</summary>
    private Vector2 Clamped(Vector2 offset) => new(Math.Clamp(offset.X, -Range.X, 0), Math.Clamp(offset.Y, 0, Range.Y));

    private float PixelsPerUnit
    {
        get
        {
            Camera? camera = GameObject.GetComponentInParent<Canvas>()?.DrawingCamera;
            return camera == null ? 1 : Transform.LossyScale.Y * camera.PixelSize.Y / camera.WorldSize.Y;
        }
    }
}
