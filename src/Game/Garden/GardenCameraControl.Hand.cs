using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Handles the player's input: dragging, gliding and the wheel.</summary>
public partial class GardenCameraControl : IBeginDrag, IDrag, IEndDrag, IScroll, IGlide
{
    /// <summary>Tolerance, in floors: a scroll position this close to a floor's beam counts as being exactly at the beam.</summary>
    private const float BeamTolerance = 0.02f;

    /// <summary>Wheel events less than this many seconds apart belong to one scroll gesture: a touchpad sends many small ones.</summary>
    private const double OneTurnSec = 0.25;

    /// <summary>
    /// Speed, in units per second, below which the player doesn't see the glide. A press then clicks what it hits instead of stopping the
    /// glide.
    /// </summary>
    private const float UnnoticedSpeed = 0.5f;

    /// <summary>
    /// Minimum speed, in units per second, for calculating how long a glide takes. Without it, the camera would creep after a slow drag.
    /// </summary>
    private const float SettlingSpeed = 4;

    /// <summary>Scroll position at which the current scroll gesture began, and how many notches the wheel has turned since.</summary>
    private float turnedFrom, turned;
    private double turnedAt;

    /// <summary>
    /// Scroll position that the drag would have reached if there were no bounds. If the game scrolls during a drag, the drag goes on from
    /// there.
    /// </summary>
    private float heldAt;

    /// <summary>The number of whole floors that can be seen.</summary>
    public float Page => Math.Max(1, MathF.Floor((locScreenTopNoUI!.Position.Y - locScreenBotNoUI!.Position.Y) / GardenPlaces.FloorHeight));

    public bool Follows(Vector2 way) => way.Y != 0 && garden != null && !IsTallerThanHouse;

    public void OnBeginDrag(PointerEvent e)
    {
        LastMovedByHandAt = Clock.Time;
        m_Dragging = true;
        StopScrolling();
        heldAt = ScrollPosition + CalculateOffset(0, hard: false) * (1 - 1 / ScrollView.GivenPastEnd);
    }

    public void OnDrag(PointerEvent e)
    {
        heldAt -= e.Delta.Y * UnitsPerPixel;
        float move = heldAt - ScrollPosition, free = CalculateOffset(move, hard: false);
        ScrollPosition += CalculateOffset(free + (move - free) * ScrollView.GivenPastEnd, hard: true);
    }

    public void OnEndDrag(PointerEvent e)
    {
        (m_Dragging, isAdrift) = (false, true);
        m_Velocity = !inertia ? 0 : -e.Velocity.Y * UnitsPerPixel * (CalculateOffset(0, hard: false) == 0 ? 1 : ScrollView.GivenPastEnd);
        GlideToRest();
    }

    /// <summary>
    /// Lets the camera glide on at its current speed and stop near where it would stop by itself, normally with a floor's beam just above
    /// the large buttons.
    /// </summary>
    private void GlideToRest()
    {
        float way = ToRest(-m_Velocity / MathF.Log(decelerationRate));
        (scrollTarget, leadSec) = (ScrollPosition + way,
            Math.Max(elasticity, MathF.Abs(way) / Math.Max(SettlingSpeed, MathF.Abs(m_Velocity))));
    }

    /// <summary>
    /// Stops a glide that the player can see, and returns whether there was one. Scrolling with the wheel doesn't count: it ends so soon
    /// that no press has to stop it.
    /// </summary>
    public bool StopGlide()
    {
        if (!isAdrift || MathF.Abs(m_Velocity) < UnnoticedSpeed)
            return false;
        (scrollTarget, m_Velocity) = (null, 0);
        return true;
    }

    /// <summary>
    /// Scrolls one floor for each notch of the wheel. Notches add up, even if the garden is still scrolling for an earlier one.
    /// </summary>
    public void OnScroll(PointerEvent e)
    {
        if (garden == null || m_Dragging || e.Wheel.Y == 0 || IsCovered)
            return;
        // Stop a long glide: the player scrolls from what can be seen now, not from the floor where the glide would have ended.
        bool isGlideStopped = MathF.Abs(scrollTarget - ScrollPosition ?? 0) > GardenPlaces.FloorHeight / 2 && StopGlide();
        if (isGlideStopped || Clock.UnscaledTime - turnedAt > OneTurnSec || turned * e.Wheel.Y < 0)
            (turnedFrom, turned) = (scrollTarget ?? ScrollPosition, 0);
        (turnedAt, turned) = (Clock.UnscaledTime, turned + e.Wheel.Y);
        LastMovedByHandAt = Clock.Time;
        isAdrift = false;
        StopScrolling();
        float way = ToBeam(turnedFrom - ScrollPosition, AfterTurn);
        // At the roof, the upper bound may lie between two beams. In a wide window, the large button would then cover the newest floor's
        // name: scroll to the closer beam.
        if (turned > 0 && IsWide)
            way = ToBeam(way, MathF.Round);
        (scrollTarget, leadSec) = (ScrollPosition + way, elasticity);
    }

    /// <summary>
    /// Returns the number of the floor beam to scroll to; the foot of the house is beam 0. Even the smallest gesture scrolls by one floor.
    /// <paramref name="beam"/> is where the gesture began; it has a fraction if that was between two beams.
    /// </summary>
    private float AfterTurn(float beam) =>
        turned > 0
            ? Math.Max(0, MathF.Floor(beam + BeamTolerance)) + Math.Max(1, MathF.Round(turned))
            : MathF.Ceiling(beam - BeamTolerance) + Math.Min(-1, MathF.Round(turned));

    /// <summary>
    /// Whether a panel or a story's speech bubble covers the garden, so that the wheel must not scroll it. Tooltips and short messages that
    /// let clicks through don't count.
    /// </summary>
    private static bool IsCovered => OverlaySubView.instance?.GetAllOpenedOverlays()
        .Any(static panel => panel is not UITooltipView && panel.Widget?.blockRaycasts != false) == true
        || StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true };
}
