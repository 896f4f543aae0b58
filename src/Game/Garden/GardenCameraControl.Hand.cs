using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What the player does with it: drags, flings, stops it, and turns the wheel.</summary>
public partial class GardenCameraControl : IBeginDrag, IDrag, IEndDrag, IScroll, IGlide
{
    /// <summary>A part of a floor by which a place to rest may be missed.</summary>
    private const float Awry = 0.02f;

    /// <summary>Steps of the wheel that follow each other so quickly are one turn: those of a touchpad are very small.</summary>
    private const double OneTurnSec = 0.25;

    /// <summary>Units a second at which nobody sees the picture move any more: a press is meant for what it hits.</summary>
    private const float Creeping = 0.5f;

    /// <summary>Units a second at which the picture goes to its place to rest where the hand was slower.</summary>
    private const float SettlingSpeed = 4;

    /// <summary>Where the wheel was when this turn began, and how many floors it has turned since.</summary>
    private float turnedFrom, turned;
    private double turnedAt;

    /// <summary>Where the drag would have brought the picture if it had no ends.</summary>
    private float heldAt;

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

    /// <summary>Goes on as fast as the picture moves now, and ends at the place to rest next to where it would run out.</summary>
    private void GlideToRest()
    {
        float way = ToRest(-m_Velocity / MathF.Log(decelerationRate));
        (leadsTo, leadSec) = (ScrollPosition + way, Math.Max(elasticity, MathF.Abs(way) / Math.Max(SettlingSpeed, MathF.Abs(m_Velocity))));
    }

    /// <summary>A turned wheel is where it ends at once: nobody has to stop it.</summary>
    public bool StopGlide()
    {
        if (!isAdrift || MathF.Abs(m_Velocity) < Creeping)
            return false;
        (leadsTo, m_Velocity) = (null, 0);
        return true;
    }

    /// <summary>One notch is one floor, from wherever the last one leads.</summary>
    public void OnScroll(PointerEvent e)
    {
        if (garden == null || m_Dragging || e.Wheel.Y == 0 || IsCovered)
            return;
        if (Clock.UnscaledTime - turnedAt > OneTurnSec || turned * e.Wheel.Y < 0)
            (turnedFrom, turned) = (leadsTo ?? ScrollPosition, 0);
        (turnedAt, turned) = (Clock.UnscaledTime, turned + e.Wheel.Y);
        LastMovedByHandAt = Clock.Time;
        isAdrift = false;
        StopScrolling();
        (leadsTo, leadSec) = (ScrollPosition + ToBeam(turnedFrom - ScrollPosition, AfterTurn), elasticity);
    }

    /// <summary>However little was turned, it goes on by one. The foot of the house counts as the lowest.</summary>
    private float AfterTurn(float beam) =>
        turned > 0
            ? Math.Max(0, MathF.Floor(beam + Awry)) + Math.Max(1, MathF.Round(turned))
            : MathF.Ceiling(beam - Awry) + Math.Min(-1, MathF.Round(turned));

    /// <summary>
    /// By a panel or a talk, which have the wheel to themselves even where they don't scroll. A mere notice lets it through.
    /// </summary>
    private static bool IsCovered => OverlaySubView.instance?.GetAllOpenedOverlays()
        .Any(static panel => panel.Widget?.blockRaycasts != false) == true
        || StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true };
}
