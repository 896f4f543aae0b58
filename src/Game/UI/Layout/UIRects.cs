using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Converts UI rectangles between coordinate spaces, compares them, and moves them into or beside others.</summary>
public static class UIRects
{
    public static Rect GetRect(this RectTransform rect, Canvas? canvas = null, UISpace space = UISpace.Local)
    {
        canvas ??= rect.GetCanvas();
        if (canvas == null)
            return default;
        switch (space)
        {
            case UISpace.Local: return rect.GetLocalRect(canvas);
            case UISpace.World: return rect.GetWorldRect(canvas);
            case UISpace.Canvas: return rect.GetCanvasRect(canvas);
            case UISpace.Screen: return rect.GetScreenRect(canvas);
            case UISpace.Viewport: return rect.GetViewportRect(canvas);
        }
        TolDebug.LogWarning($"[UIUtil].GetRect(): Unsupported space: {space}");
        return rect.Rect;
    }

    /// <summary>
    /// Returns the rectangle in local coordinates. The canvas is unused; the parameter exists only for consistency with
    /// <see cref="GetCanvasRect"/>.
    /// </summary>
    public static Rect GetLocalRect(this RectTransform rect, Canvas? canvas = null) => rect.Rect;

    /// <summary>
    /// Returns the rectangle in world coordinates, ignoring its rotation. The canvas is unused; the parameter exists only for consistency
    /// with <see cref="GetCanvasRect"/>.
    /// </summary>
    public static Rect GetWorldRect(this RectTransform rect, Canvas? canvas = null)
    {
        Vector3 at = rect.Position, scale = rect.LossyScale;
        Rect own = rect.Rect;
        return new Rect(at.X + own.X * scale.X, at.Y + own.Y * scale.Y, own.Width * scale.X, own.Height * scale.Y);
    }

    /// <summary>Returns the rectangle in canvas coordinates, measured from the middle of the canvas.</summary>
    public static Rect GetCanvasRect(this RectTransform rect, Canvas? canvas = null)
    {
        Vector2 at = (canvas ?? rect.GetCanvas()).WorldToCanvasPoint(rect.Position);
        Rect own = rect.Rect;
        return own with { X = own.X + at.X, Y = own.Y + at.Y };
    }

    /// <summary>Returns the rectangle in fractions of the canvas size, measured from the lower left corner of the canvas.</summary>
    public static Rect GetViewportRect(this RectTransform rect, Canvas? canvas = null)
    {
        if ((canvas ?? rect.GetCanvas()) is not { } on)
            return default;
        Rect r = rect.GetCanvasRect(on);
        Vector2 size = UIExtensions.SizeOf(on);
        return new Rect((r.X + size.X / 2) / size.X, (r.Y + size.Y / 2) / size.Y, r.Width / size.X, r.Height / size.Y);
    }

    public static Rect GetScreenRect(this RectTransform rect, Canvas? canvas = null)
    {
        Rect r = rect.GetViewportRect(canvas);
        return new Rect(r.X * Camera.ScreenSize.X, r.Y * Camera.ScreenSize.Y, r.Width * Camera.ScreenSize.X,
            r.Height * Camera.ScreenSize.Y);
    }

    /// <summary>
    /// Returns the center in world coordinates. The canvas is unused; the parameter exists only for consistency with
    /// <see cref="GetCanvasRect"/>.
    /// </summary>
    public static Vector2 GetWorldCenter(this RectTransform rect, Canvas? canvas = null) => rect.GetWorldRect().Center;

    /// <summary>Returns the bounds of the rectangle in the world, including its rotation.</summary>
    public static Rect GetRectBounds(this RectTransform? rect) => rect?.Rect.Transformed(rect.WorldMatrix) ?? default;

    public static bool CompletelyInsideRectTransform(this RectTransform rect, RectTransform? target) =>
        target != null && Covers(target.GetWorldRect(), rect.GetWorldRect());

    public static bool CompletelyOutsideRectTransform(this RectTransform rect, RectTransform? target) =>
        target == null || !rect.GetWorldRect().Overlaps(target.GetWorldRect());

    public static bool CompletelyInsideCanvas(this RectTransform rect, Canvas? canvas = null) =>
        (canvas ?? rect.GetCanvas())?.Transform is RectTransform area && Covers(area.GetWorldRect(), rect.GetWorldRect());

    /// <summary>Returns the world position to which the rectangle has to move so that all of it is within its canvas.</summary>
    public static Vector3 GetFitInCanvasPos(this RectTransform rect, Canvas? canvas = null) =>
        (canvas ?? rect.GetCanvas())?.Transform is RectTransform area
            ? rect.Position + new Vector3(ShiftInto(rect.GetWorldRect(), area.GetWorldRect()), 0)
            : rect.Position;

    /// <summary>Moves the rectangle into its canvas. Returns whether it had to be moved.</summary>
    public static bool FitInCanvas(this RectTransform rect, Canvas? canvas = null)
    {
        if (rect.CompletelyInsideCanvas(canvas))
            return false;
        rect.Position = rect.GetFitInCanvasPos(canvas);
        return true;
    }

    /// <summary>
    /// Returns how far a rectangle has to move to lie within an area. If it is outside on two opposite sides, it is aligned with the left
    /// or the bottom edge.
    /// </summary>
    public static Vector2 ShiftInto(Rect rect, Rect area) => new(
        rect.X < area.X ? area.X - rect.X : rect.XMax > area.XMax ? area.XMax - rect.XMax : 0,
        rect.Y < area.Y ? area.Y - rect.Y : rect.YMax > area.YMax ? area.YMax - rect.YMax : 0);

    /// <summary>Returns the shortest move that places a rectangle beside another one, with at least this gap between them.</summary>
    public static Vector2 ShiftBeside(Rect rect, Rect other, float gap)
    {
        Vector2 between = rect.Center - other.Center, away = new(between.X < 0 ? -1 : 1, between.Y < 0 ? -1 : 1);
        Vector2 missing = (rect.Size + other.Size) / 2 + new Vector2(gap) - Vector2.Abs(between);
        if (missing.X <= 0 || missing.Y <= 0)
            return Vector2.Zero;
        return away * (missing.X < missing.Y ? missing with { Y = 0 } : missing with { X = 0 });
    }

    /// <summary>Gives the rectangle the position and size of another one.</summary>
    public static void MatchTransform(this RectTransform rect, RectTransform? target)
    {
        if (target == null)
        {
            TolDebug.LogWarning("[UIUtil].MatchTransform: null match target");
            return;
        }
        rect.Position = target.Position with { Z = rect.Position.Z };
        rect.SetSize(target.Size);
        rect.AnchoredPosition += (rect.Pivot - target.Pivot) * target.Size;
    }

    /// <summary>Places the rectangle over a part of the screen, given in pixels.</summary>
    public static void MatchTransform(this RectTransform rect, Rect screenRect)
    {
        Canvas? canvas = rect.GetCanvas();
        if (canvas?.DrawingCamera is not { } camera)
        {
            TolDebug.LogWarning($"[UIUtil].MatchTransform(): Null {(canvas == null ? "canvas" : "camera")}");
            return;
        }
        Vector2 size = new Vector2(screenRect.Width / Camera.ScreenSize.X, screenRect.Height / Camera.ScreenSize.Y)
            * UIExtensions.SizeOf(canvas);
        rect.SetSize(size);
        rect.Position = camera.ScreenToWorld(screenRect.Center) with { Z = rect.Position.Z };
        rect.AnchoredPosition += size * (rect.Pivot - new Vector2(0.5f));
    }

    public static Rect ReverseScreenYDir(this Rect screenRect) =>
        screenRect with { Y = Camera.ScreenSize.Y - screenRect.Y - screenRect.Height };

    private static bool Covers(Rect area, Rect rect)
    {
        const float tolerance = 1e-4f;
        return rect.X >= area.X - tolerance && rect.Y >= area.Y - tolerance && rect.XMax <= area.XMax + tolerance
            && rect.YMax <= area.YMax + tolerance;
    }
}
