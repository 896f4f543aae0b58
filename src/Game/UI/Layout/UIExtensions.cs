/*
 * Bridges world, canvas and screen coordinates for the UI layout code. Both conversions between
 * world and canvas points go through viewport fractions: ChooseCamera picks the camera, and 0.5 is
 * subtracted or added because canvas points are measured from the middle, while viewport points
 * start at a corner. The distance conversions subtract two converted points, and
 * SetWorldSizeWithCurrentAnchors builds on them. If the canvas or camera is missing, these
 * conversions return a fallback value instead of throwing.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Finds canvases and cameras, and converts points between the world, a canvas and the screen.</summary>
public static class UIExtensions
{
    public static Canvas? GetCanvas(this Component? component, bool isRoot = false)
    {
        Canvas? canvas = component?.GetComponentInParent<Canvas>();
        // Each search starts at the parent of the canvas just found, so the loop moves up until no
        // outer canvas is left.
        while (isRoot && canvas?.Transform.Parent?.GetComponentInParent<Canvas>() is { } outer)
            canvas = outer;
        return canvas;
    }

    public static Camera? GetCamera(this Component? component) => component.GetCanvas(isRoot: true)?.DrawingCamera;

    public static CanvasGroup? GetCanvasGroup(this Component component, bool searchInParent = false) =>
        searchInParent ? component.GetComponentInParent<CanvasGroup>() : component.GetComponent<CanvasGroup>();

    public static RectTransform? AsRectTransform(this Transform? transform) => transform as RectTransform;

    /// <summary>Returns where the camera shows a position of the world, measured from the middle of the canvas.</summary>
    public static Vector2 WorldToCanvasPoint(this Canvas? canvas, Vector3 worldPos, Camera? camera = null)
    {
        if (ChooseCamera(canvas, camera, nameof(WorldToCanvasPoint)) is not { } view)
            return new Vector2(worldPos.X, worldPos.Y);
        // Viewport (0.75, 0.5) on a canvas of 800 by 600 gives (0.25, 0) * (800, 600) = (200, 0).
        return (view.WorldToViewport(worldPos) - new Vector2(0.5f)) * SizeOf(canvas!);
    }

    public static Vector2 CanvasToWorldPoint(this Canvas? canvas, Vector2 canvasPos, Camera? camera = null)
    {
        if (ChooseCamera(canvas, camera, nameof(CanvasToWorldPoint)) is not { } view)
            return canvasPos;
        Vector3 world = view.ViewportToWorld(canvasPos / SizeOf(canvas!) + new Vector2(0.5f));
        return new Vector2(world.X, world.Y);
    }

    /// <summary>
    /// Subtracting the converted origin cancels the camera's position: if 0 and 2 units appear at
    /// 0.5 and 0.6 of a canvas 800 wide, the result is 80 - 0 = 80. The null checks come first, so
    /// that ChooseCamera logs no warning.
    /// </summary>
    public static float WorldToCanvasDistance(this Canvas? canvas, float worldDist, Camera? camera = null) =>
        worldDist < 0 || canvas == null || (camera ?? Camera.Main) == null ? 0
        : canvas.WorldToCanvasPoint(new Vector3(worldDist, 0, 0), camera).X - canvas.WorldToCanvasPoint(Vector3.Zero, camera).X;

    public static float CanvasToWorldDistance(this Canvas? canvas, float canvasDist, Camera? camera = null) =>
        canvasDist < 0 || canvas == null || (camera ?? Camera.Main) == null ? 0
        : canvas.CanvasToWorldPoint(new Vector2(canvasDist, 0), camera).X - canvas.CanvasToWorldPoint(Vector2.Zero, camera).X;

    public static void SetWorldSizeWithCurrentAnchors(this RectTransform rect, float width, float height, Canvas? canvas = null,
        Camera? camera = null)
    {
        canvas ??= rect.GetCanvas();
        // Without a camera the size stays as it was, because both distances would be 0 and
        // collapse the rectangle.
        if ((camera ?? Camera.Main) != null)
            rect.SetSize(new Vector2(canvas.WorldToCanvasDistance(width, camera), canvas.WorldToCanvasDistance(height, camera)));
    }

    /// <summary>Converts a position on the screen to the rectangle's local coordinates.</summary>
    public static Vector2 ScreenToLocalPoint(this RectTransform rect, Canvas? canvas, Vector2 screenPos)
    {
        // Falls back to the main camera if the canvas has none; the assignment inside the
        // condition is what leaves camera set for the code below.
        if ((canvas ?? rect.GetCanvas(isRoot: true))?.DrawingCamera is not { } camera && (camera = Camera.Main) == null)
            return Vector2.Zero;
        Vector3 local = rect.InverseTransformPoint(camera.ScreenToWorld(screenPos));
        return new Vector2(local.X, local.Y);
    }

    public static Vector2 GetScreenPos(this RectTransform rect) =>
        (rect.GetCamera() ?? Camera.Main)?.WorldToScreen(rect.Position) ?? Vector2.Zero;

    public static void SetPositionKeepingLocalZ(this Transform? transform, Vector3 targetPos)
    {
        if (transform == null)
            return;
        // Setting the world position can also change the local z, so it is saved before and
        // restored after.
        float z = transform.LocalPosition.Z;
        transform.Position = targetPos;
        transform.LocalPosition = transform.LocalPosition with { Z = z };
    }

    public static Color GetColor(this Graphic graphic) => graphic.Color;

    public static void SetColor(this Graphic graphic, Color color) => graphic.Color = color;

    public static void SetText(this Label label, string text) => label.Text = text;

    /// <summary>Copies another rectangle's layout, including its z position.</summary>
    public static void CopyFrom(this RectTransform rect, RectTransform other)
    {
        new RectTransformProperties(other).CopyTo(rect);
        // Written last, so that it overrides the position that CopyTo has left. It is relative to
        // the parent, so the two rectangles coincide only if their parents do.
        rect.LocalPosition = other.LocalPosition;
    }

    /// <summary>
    /// Uses the reference size if the canvas has no RectTransform.
    /// </summary>
    internal static Vector2 SizeOf(Canvas canvas) => (canvas.Transform as RectTransform)?.Size ?? Canvas.ReferenceSize;

    /// <summary>
    /// Returns the first of these that isn't null: the camera of a screen canvas, <paramref name="camera"/>, the main camera. Returns null
    /// if there is no canvas.
    /// </summary>
    private static Camera? ChooseCamera(Canvas? canvas, Camera? camera, string operation)
    {
        Camera? chosen = canvas is { Mode: CanvasMode.Screen, Camera: { } own } ? own : camera ?? Camera.Main;
        if (canvas == null || chosen == null)
            TolDebug.LogWarning($"[UIUtil].{operation}(): {(canvas == null ? "Canvas" : "Camera")} is null");
        // A camera may have been chosen without a canvas, yet null is returned: callers take a
        // non-null result as proof that the canvas exists, and use canvas! after it.
        return canvas == null ? null : chosen;
    }
}
