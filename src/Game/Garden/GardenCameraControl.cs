using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Scrolls the garden: when the player drags it or turns the wheel, and when the game wants to show something. A spring pulls the picture
/// back into the soft bounds; the hard bounds are never crossed.
/// </summary>
public partial class GardenCameraControl : CameraControl
{
    private const float Near = 0.001f, Awning = 0.45f, Far = 1000;

    /// <summary>
    /// How much further up the camera rests at the lounge's beam than at those of other floors, in units. The lounge's beam has no signs,
    /// so the large buttons may cover it.
    /// </summary>
    private const float Signless = 0.42f;

    private const int LowHouse = 2;

    public Camera? targetCamera;

    /// <summary>
    /// The upper and lower edges of the screen, and of the part of it that no buttons cover (NoUI). They move with the camera.
    /// </summary>
    public Transform? locScreenTop, locScreenTopNoUI, locScreenBot, locScreenBotNoUI;

    /// <summary>
    /// The line just above the large buttons. After a scroll a floor's beam rests here: its signs can be read, and the buttons cover only
    /// an awning.
    /// </summary>
    public Transform? locLargeButtons;

    /// <summary>Smooth time, in seconds, of the spring that brings the picture back into its bounds.</summary>
    public float elasticity = 0.1f;

    public bool inertia = true;

    /// <summary>Share of the glide's speed that is left after a second.</summary>
    public float decelerationRate = 0.135f;

    public Ease defaultScrollEase = Ease.OutQuart;
    public float defaultScrollTime = 0.33f;

    private GardenView? garden;
    private AutoUpgradeHudButton? largeButton;
    private Routine? m_ScrollCoroutine;
    private bool m_IsFirstUpdated, m_Dragging, isAdrift;
    private float m_Velocity, fittedSize;

    /// <summary>
    /// Scroll position at which a glide or a turn of the wheel ends, and the smooth time, in seconds, of the spring that moves there.
    /// </summary>
    private float? scrollTarget;
    private float leadSec;

    public float ScrollPosition
    {
        get => targetCamera?.Transform.Position.Y ?? 0;
        set => targetCamera?.Transform.Position = targetCamera.Transform.Position with { Y = value };
    }

    public bool IsScrolling { get; private set; }

    /// <summary>
    /// <see cref="Clock.Time"/> when the player last began to drag the garden or turned the wheel. Scrolling by the game doesn't count.
    /// </summary>
    public double LastMovedByHandAt { get; private set; } = double.MinValue;

    public override void Initialize(BaseGameView gameView)
    {
        garden = gameView.GetSubView<GardenSubView>()?.GardenView;
        largeButton = gameView.GetComponentInChildren<AutoUpgradeHudButton>(includeInactive: true);
        if (garden == null)
            Log.Warning("[CameraControl] CalculateBounds GardenView is not initialized");
        m_IsFirstUpdated = m_Dragging = false;
        StopScrolling();
    }

    public void ScrollTo(float position, Ease? easeType = null, float tweenTime = -1, Action? doneCallback = null)
    {
        StopScrolling();
        m_Velocity = 0;
        // The callback may start the next scroll, so set no fields after it.
        if (tweenTime == 0 || MathF.Abs(position - ScrollPosition) < Near)
        {
            ScrollPosition = heldAt = position;
            doneCallback?.Invoke();
            return;
        }
        float sec = tweenTime < 0 ? defaultScrollTime : tweenTime;
        m_ScrollCoroutine = StartRoutine(Scroll(position, sec, easeType ?? defaultScrollEase, doneCallback));
    }

    /// <summary>
    /// Scrolls back to an earlier position. If the house has grown and this is no resting position any more, scrolls to the closest one.
    /// </summary>
    public void ScrollBackTo(float position) => ScrollTo(ScrollPosition + ToBeam(position - ScrollPosition, MathF.Round));

    /// <summary>Jumps to the roof, then scrolls down to the foot of the house in the given number of seconds.</summary>
    public void GlideDown(float sec)
    {
        StopScrolling();
        ScrollPosition += CalculateOffset(Far, hard: false);
        ScrollTo(ScrollPosition + CalculateOffset(-Far, hard: false), Ease.InOutQuad, sec);
    }

    /// <summary>
    /// Scrolls until the whole box can be seen, and on to the next resting position. A running scroll isn't interrupted if a part of the
    /// box can be seen already.
    /// </summary>
    public void MakeVisible(Rect box, Ease? easeType = null, float tweenTime = -1, Action? doneCallback = null)
    {
        if (IsFullyVisible(box) || IsScrolling && IsPartiallyVisible(box))
        {
            doneCallback?.Invoke();
            return;
        }
        float move = Math.Max(0, box.Max.Y - (IsScrolling ? locScreenTop : locScreenTopNoUI)!.Position.Y);
        if (move == 0)
            move = Math.Min(0, box.Min.Y - (IsScrolling ? locScreenBot : locScreenBotNoUI)!.Position.Y);
        // A floor counts as fully visible even if its awning is cut off.
        float rest = ToBeam(move, MathF.Round), missing = (move - rest) * MathF.Sign(move);
        if (missing > (box.Height >= GardenPlaces.FloorHeight ? Awning : Near))
            rest = ToBeam(move, move > 0 ? MathF.Ceiling : MathF.Floor);
        // In a low house, the resting position may lie at or above the upper bound. If so, scroll up only until the box is visible.
        if (move > 0 && IsLow && rest > CalculateOffset(Far, hard: false) - Near)
            rest = CalculateOffset(move, hard: false);
        ScrollTo(ScrollPosition + (IsSeenWhole ? ToRest() : rest), easeType, tweenTime, doneCallback);
    }

    /// <summary>Whether more than half of the box's height can be seen.</summary>
    public bool IsMostlyVisible(Rect box) =>
        Math.Min(box.Max.Y, locScreenTopNoUI!.Position.Y) - Math.Max(box.Min.Y, locScreenBotNoUI!.Position.Y) > box.Height / 2;

    public bool IsFullyVisible(Rect box) => box.Max.Y <= locScreenTopNoUI!.Position.Y && box.Min.Y >= locScreenBotNoUI!.Position.Y;

    /// <summary>
    /// Whether the screen's upper or lower edge cuts off a part of the box. Returns false if both do, because the box then fills the
    /// screen.
    /// </summary>
    public bool IsPartiallyVisible(Rect box)
    {
        float top = locScreenTop!.Position.Y, bottom = locScreenBot!.Position.Y;
        return box.Max.Y > top ? box.Min.Y < top && box.Min.Y >= bottom : box.Min.Y < bottom && box.Max.Y > bottom;
    }

    public void StopScrolling()
    {
        m_ScrollCoroutine?.Stop();
        (m_ScrollCoroutine, IsScrolling, scrollTarget) = (null, false, null);
    }

    /// <summary>Limits a movement to the hard or the soft bounds.</summary>
    public float CalculateOffset(float offset, bool hard)
    {
        if (garden == null)
            return 0;
        float lowest = (hard ? garden.locBotAbs : garden.locBot)!.Position.Y - NewsHeight,
            highest = (hard ? garden.locTopAbs : garden.locTop)!.Position.Y;
        float bottom = locScreenBot!.Position.Y + offset, top = locScreenTop!.Position.Y + offset;
        if (IsTallerThanHouse)
            return offset + garden.locBot!.Position.Y - NewsHeight - bottom;
        return bottom < lowest ? offset + lowest - bottom : top > highest ? offset - (top - highest) : offset;
    }

    /// <summary>Whether the screen is taller than the house. The picture then stands on the ground and doesn't scroll.</summary>
    private bool IsTallerThanHouse =>
        locScreenTop!.Position.Y - locScreenBot!.Position.Y > garden!.locTop!.Position.Y - garden.locBot!.Position.Y + NewsHeight;

    protected override void Activated()
    {
        Pointer.Ground = this;
        // Don't go on with a glide from before the garden was hidden.
        m_Velocity = 0;
        UISafeArea.onSafeAreaForceUpdate += OnNewsChanged;
    }

    protected override void Deactivated()
    {
        if (Pointer.Ground == this)
            Pointer.Ground = null;
        UISafeArea.onSafeAreaForceUpdate -= OnNewsChanged;
        m_Dragging = false;
        StopScrolling();
    }

    protected override void EachFrame()
    {
        if (m_IsFirstUpdated || garden == null)
            return;
        ScrollPosition = garden.locBotStart!.Position.Y - (locScreenBot!.Position.Y - ScrollPosition);
        ScrollPosition += ToRest();
        m_IsFirstUpdated = true;
    }

    protected override void LateFrame()
    {
        if (garden == null || !m_IsFirstUpdated || IsScrolling || m_Dragging)
            return;
        // Resizing the window moves the buttons, so find the resting position again.
        isAdrift |= targetCamera!.Size != fittedSize;
        fittedSize = targetCamera.Size;
        float back = CalculateOffset(scrollTarget - ScrollPosition ?? 0, hard: false);
        if (MathF.Abs(back) < Near && MathF.Abs(m_Velocity) < Near)
        {
            scrollTarget = null;
            // Don't glide to the resting position before the player releases the mouse button.
            if (!isAdrift || InputState.IsHeld(0))
                return;
            isAdrift = false;
            GlideToRest();
            return;
        }
        // Without a target, only a rule can have set the speed: glide on until it runs out.
        if (scrollTarget == null && MathF.Abs(back) < Near)
        {
            m_Velocity *= inertia ? MathF.Pow(decelerationRate, Clock.UnscaledDelta) : 0;
            if (MathF.Abs(m_Velocity) < UnnoticedSpeed)
                m_Velocity = 0;
            ScrollPosition += CalculateOffset(m_Velocity * Clock.UnscaledDelta, hard: true);
            return;
        }
        float next = Spring.Step(ScrollPosition, ScrollPosition + back, ref m_Velocity, scrollTarget == null ? elasticity : leadSec,
            Clock.UnscaledDelta);
        ScrollPosition += CalculateOffset(next - ScrollPosition, hard: true);
    }

    private bool IsLow => garden!.CropFloorViews.Count <= LowHouse;

    /// <summary>Whether the window shows land beside the house. It then shows fewer floors, and buttons would cover the guests.</summary>
    private bool IsWide => UnitsPerPixel * Camera.ScreenSize.X > GardenPlaces.FloorWidth + Near;

    /// <summary>Whether the whole house can be seen at once: it is low, and the large buttons haven't appeared yet.</summary>
    private bool IsSeenWhole => IsLow && largeButton is not { GameObject.ActiveSelf: true };

    /// <summary>Changes a movement so that it ends at the closest resting position.</summary>
    private float ToRest(float move = 0) =>
        IsSeenWhole ? CalculateOffset((garden!.CropFloorViews.Count + 1) * GardenPlaces.FloorHeight - locScreenTopNoUI!.Position.Y,
            hard: false) : ToBeam(move, MathF.Round);

    /// <summary>
    /// Changes a movement so that it ends with a floor's beam just above the large buttons. <paramref name="choose"/> receives the
    /// movement's end as a floor number with a fraction, and returns the floor to stop at. If that is the lounge, a tall house is scrolled
    /// down to its foot instead; in a wide window, a low one is, too.
    /// </summary>
    private float ToBeam(float move, Func<float, float> choose)
    {
        if (locLargeButtons == null)
            return CalculateOffset(move, hard: false);
        float place = locLargeButtons.Position.Y + NewsHeight + move - GardenPlaces.Beam,
            beam = choose(place / GardenPlaces.FloorHeight) * GardenPlaces.FloorHeight;
        bool isLounge = beam < GardenPlaces.FloorHeight;
        return CalculateOffset(isLounge && (!IsLow || IsWide) ? -Far : move + beam - place + (isLounge ? Signless : 0), hard: false);
    }

    private IEnumerator Scroll(float to, float time, Ease easeType, Action? done)
    {
        IsScrolling = true;
        float from = ScrollPosition;
        for (float at = 0; at < time; at += Clock.Delta)
        {
            ScrollPosition = from + (to - from) * easeType.At(at / time);
            yield return null;
        }
        ScrollPosition = heldAt = to;
        (m_ScrollCoroutine, IsScrolling) = (null, false);
        done?.Invoke();
    }

    private float UnitsPerPixel => targetCamera!.Size * 2 / Camera.ScreenSize.Y;

    /// <summary>Height, in units, of the news strip at the bottom of the window, which lifts all buttons.</summary>
    private float NewsHeight => targetCamera == null ? 0 : UISafeArea.Covered.bottom * UnitsPerPixel;

    private void OnNewsChanged() => isAdrift = true;
}
