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

    /// <summary>Where the wheel was when this turn began, how many floors it has turned since, and where that leads.</summary>
    private float turnedFrom, turned;
    private float? turnsTo;
    private double turnedAt;

    public bool Follows(Vector2 way) => way.Y != 0 && garden != null && !IsTallerThanHouse;

    public void OnBeginDrag(PointerEvent e)
    {
        LastMovedByHandAt = Clock.Time;
        m_Dragging = true;
        StopScrolling();
    }

    public void OnDrag(PointerEvent e) => ScrollPosition += CalculateOffset(-e.Delta.Y * UnitsPerPixel, hard: true);

    public void OnEndDrag(PointerEvent e)
    {
        (m_Dragging, isAdrift) = (false, true);
        m_Velocity = -e.Velocity.Y * UnitsPerPixel;
    }

    /// <summary>A turned wheel knows where it ends, and is there at once: nobody has to stop it.</summary>
    public bool StopGlide()
    {
        if (m_Velocity == 0 || turnsTo != null)
            return false;
        m_Velocity = 0;
        return true;
    }

    /// <summary>One notch is one floor, from wherever the last one leads.</summary>
    public void OnScroll(PointerEvent e)
    {
        if (garden == null || m_Dragging || e.Wheel.Y == 0 || IsCovered)
            return;
        if (Clock.UnscaledTime - turnedAt > OneTurnSec || turned * e.Wheel.Y < 0)
            (turnedFrom, turned) = (turnsTo ?? ScrollPosition, 0);
        (turnedAt, turned) = (Clock.UnscaledTime, turned + e.Wheel.Y);
        LastMovedByHandAt = Clock.Time;
        isAdrift = false;
        StopScrolling();
        turnsTo = ScrollPosition + ToBeam(turnedFrom - ScrollPosition, AfterTurn);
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
