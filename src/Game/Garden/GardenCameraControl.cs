using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Scrolls the garden: by dragging, with a glide after it, by the wheel, and to whatever should be seen. A spring brings the
/// picture back into its soft bounds; the hard ones are never crossed.
/// </summary>
public partial class GardenCameraControl : CameraControl
{
    private const float Near = 0.001f, Awning = 0.45f, Far = 1000;

    /// <summary>The beam below the lounge has no signs: it may lie behind the large buttons, so that more of a low house is seen.</summary>
    private const float Signless = 0.42f;

    private const int LowHouse = 2;

    public Camera? targetCamera;

    /// <summary>The screen's edges, and those of the part that buttons leave free. They move with the camera.</summary>
    public Transform? locScreenTop, locScreenTopNoUI, locScreenBot, locScreenBotNoUI;

    /// <summary>
    /// Just above the large buttons. Once the player lets go, a beam comes to rest here: its signs are free, and what the buttons cover
    /// is an awning.
    /// </summary>
    public Transform? locLargeButtons;

    /// <summary>Seconds in which the spring brings the picture back.</summary>
    public float elasticity = 0.1f;

    public bool inertia = true;

    /// <summary>What is left of the glide after a second.</summary>
    public float decelerationRate = 0.135f;

    public Ease defaultScrollEase = Ease.OutQuart;
    public float defaultScrollTime = 0.33f;

    private GardenView? garden;
    private AutoUpgradeHudButton? largeButton;
    private Routine? m_ScrollCoroutine;
    private bool m_IsFirstUpdated, m_Dragging, isAdrift;
    private float m_Velocity, fittedSize;

    /// <summary>Where the wheel or a glide ends, and the smooth time of the spring that goes there.</summary>
    private float? leadsTo;
    private float leadSec;

    public float ScrollPosition
    {
        get => targetCamera?.Transform.Position.Y ?? 0;
        set => targetCamera?.Transform.Position = targetCamera.Transform.Position with { Y = value };
    }

    public bool IsScrolling { get; private set; }

    /// <summary>When the player last chose by themselves what to look at.</summary>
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
        // What ends at once may begin the next scroll in its last call: nothing may be written after that.
        if (tweenTime == 0 || MathF.Abs(position - ScrollPosition) < Near)
        {
            ScrollPosition = position;
            doneCallback?.Invoke();
            return;
        }
        float sec = tweenTime < 0 ? defaultScrollTime : tweenTime;
        m_ScrollCoroutine = StartRoutine(Scroll(position, sec, easeType ?? defaultScrollEase, doneCallback));
    }

    /// <summary>To where the picture was before, or the nearest place to rest: the house may have grown since.</summary>
    public void ScrollBackTo(float position) => ScrollTo(ScrollPosition + ToBeam(position - ScrollPosition, MathF.Round));

    /// <summary>Shows the whole house once, from the roof to its foot.</summary>
    public void GlideDown(float sec)
    {
        StopScrolling();
        ScrollPosition += CalculateOffset(Far, hard: false);
        ScrollTo(ScrollPosition + CalculateOffset(-Far, hard: false), Ease.InOutQuad, sec);
    }

    /// <summary>
    /// Scrolls as far as the box needs to be seen whole, and on to the next place to rest. On the way to something else it is
    /// enough that it comes into the picture.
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
        // Of a floor the awning need not be seen.
        float rest = ToBeam(move, MathF.Round), missing = (move - rest) * MathF.Sign(move);
        if (missing > (box.Height >= GardenPlaces.FloorHeight ? Awning : Near))
            rest = ToBeam(move, move > 0 ? MathF.Ceiling : MathF.Floor);
        // A low house has no beam that high: it is left as far down as possible.
        if (move > 0 && IsLow && rest > CalculateOffset(Far, hard: false) - Near)
            rest = CalculateOffset(move, hard: false);
        ScrollTo(ScrollPosition + (IsSeenWhole ? ToRest() : rest), easeType, tweenTime, doneCallback);
    }

    /// <summary>More than half of it.</summary>
    public bool IsMostlyVisible(Rect box) =>
        Math.Min(box.Max.Y, locScreenTopNoUI!.Position.Y) - Math.Max(box.Min.Y, locScreenBotNoUI!.Position.Y) > box.Height / 2;

    public bool IsFullyVisible(Rect box) => box.Max.Y <= locScreenTopNoUI!.Position.Y && box.Min.Y >= locScreenBotNoUI!.Position.Y;

    /// <summary>One edge of the screen cuts the box.</summary>
    public bool IsPartiallyVisible(Rect box)
    {
        float top = locScreenTop!.Position.Y, bottom = locScreenBot!.Position.Y;
        return box.Max.Y > top ? box.Min.Y < top && box.Min.Y >= bottom : box.Min.Y < bottom && box.Max.Y > bottom;
    }

    public void StopScrolling()
    {
        m_ScrollCoroutine?.Stop();
        (m_ScrollCoroutine, IsScrolling, leadsTo) = (null, false, null);
    }

    /// <summary>How much of a movement the bounds allow.</summary>
    public float CalculateOffset(float offset, bool hard)
    {
        if (garden == null)
            return 0;
        float lowest = (hard ? garden.locBotAbs : garden.locBot)!.Position.Y - News,
            highest = (hard ? garden.locTopAbs : garden.locTop)!.Position.Y;
        float bottom = locScreenBot!.Position.Y + offset, top = locScreenTop!.Position.Y + offset;
        if (IsTallerThanHouse)
            return offset + garden.locBot!.Position.Y - News - bottom;
        return bottom < lowest ? offset + lowest - bottom : top > highest ? offset - (top - highest) : offset;
    }

    /// <summary>Such a screen stands on the ground, and nothing moves it.</summary>
    private bool IsTallerThanHouse =>
        locScreenTop!.Position.Y - locScreenBot!.Position.Y > garden!.locTop!.Position.Y - garden.locBot!.Position.Y + News;

    protected override void Activated()
    {
        Pointer.Ground = this;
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
        // Buttons lie elsewhere in a window of another shape.
        isAdrift |= targetCamera!.Size != fittedSize;
        fittedSize = targetCamera.Size;
        float back = CalculateOffset(leadsTo - ScrollPosition ?? 0, hard: false);
        if (MathF.Abs(back) < Near && MathF.Abs(m_Velocity) < Near)
        {
            leadsTo = null;
            // Under a finger that lies on it the picture stands still.
            if (!isAdrift || InputState.IsHeld(0))
                return;
            isAdrift = false;
            GlideToRest();
            return;
        }
        float next = Spring.Step(ScrollPosition, ScrollPosition + back, ref m_Velocity, leadsTo == null ? elasticity : leadSec,
            Clock.UnscaledDelta);
        ScrollPosition += CalculateOffset(next - ScrollPosition, hard: true);
    }

    private bool IsLow => garden!.CropFloorViews.Count <= LowHouse;

    /// <summary>Until there are large buttons, all of a low house can be seen at once.</summary>
    private bool IsSeenWhole => IsLow && largeButton is not { GameObject.ActiveSelf: true };

    /// <summary>To the place to rest next to where the movement would end.</summary>
    private float ToRest(float move = 0) =>
        IsSeenWhole ? CalculateOffset((garden!.CropFloorViews.Count + 1) * GardenPlaces.FloorHeight - locScreenTopNoUI!.Position.Y,
            hard: false) : ToBeam(move, MathF.Round);

    /// <summary>A movement that ends with a beam above the large buttons, or at the foot of a house that fills the screen.</summary>
    private float ToBeam(float move, Func<float, float> choose)
    {
        if (locLargeButtons == null)
            return CalculateOffset(move, hard: false);
        float place = locLargeButtons.Position.Y + News + move - GardenPlaces.Beam,
            beam = choose(place / GardenPlaces.FloorHeight) * GardenPlaces.FloorHeight;
        bool isLounge = beam < GardenPlaces.FloorHeight;
        return CalculateOffset(isLounge && !IsLow ? -Far : move + beam - place + (isLounge ? Signless : 0), hard: false);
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
        ScrollPosition = to;
        (m_ScrollCoroutine, IsScrolling) = (null, false);
        done?.Invoke();
    }

    private float UnitsPerPixel => targetCamera!.Size * 2 / Camera.ScreenSize.Y;

    /// <summary>The strip of news below lifts all buttons by so much.</summary>
    private float News => targetCamera == null ? 0 : UISafeArea.Covered.bottom * UnitsPerPixel;

    private void OnNewsChanged() => isAdrift = true;
}
