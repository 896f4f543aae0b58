using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The layout of a room and its column of panels in the window. The panels are below the room, or beside it if that makes the room larger.
/// Lengths are in interface units.
/// </summary>
/// <param name="Middle">Horizontal distance from the window's centre to the room's centre; negative to the left.</param>
/// <param name="Foot">Height of the room's lower edge above the window's lower edge.</param>
/// <param name="ColumnMiddle">Horizontal distance from the window's centre to the centre of the panels.</param>
public readonly record struct RoomFrame(float Scale, float Middle, float Foot, float ColumnMiddle, bool IsBeside)
{
    private const float RoomWidth = 1080, RoomHeight = 900, ColumnWidth = 1080, Gap = 50;

    /// <summary>
    /// Free height below and above the room. Below it are the panels, or only the button bar and a strip of grass; above it is the roof.
    /// </summary>
    private const float FootAbovePanel = 774, FootAboveBar = 184, Roof = 150;

    private const float WorthIt = 1.15f;

    public static RoomFrame Of(Vector2 canvas)
    {
        float scale = Math.Min((canvas.Y - FootAboveBar - Roof) / RoomHeight, (canvas.X - ColumnWidth - 2 * Gap) / RoomWidth);
        if (scale < WorthIt)
            return new RoomFrame(1, 0, FootAbovePanel, 0, IsBeside: false);
        float half = (RoomWidth * scale + Gap + ColumnWidth) / 2;
        return new RoomFrame(scale, RoomWidth * scale / 2 - half, FootAboveBar, half - ColumnWidth / 2, IsBeside: true);
    }

    /// <summary>The size of a canvas that fills the window, in interface units.</summary>
    internal static Vector2 CanvasSize => new Vector2(Camera.ScreenSize.X, Camera.ScreenSize.Y) / Canvas.PixelsPerUnit;
}

/// <summary>Zooms and moves the camera so that the room fills its <see cref="RoomFrame"/>.</summary>
public class RoomCamera : WindowFit
{
    /// <summary>The middle of the room's lower edge, in world coordinates.</summary>
    public Vector2 foot;

    protected override void Fit()
    {
        Vector2 canvas = RoomFrame.CanvasSize;
        var frame = RoomFrame.Of(canvas);
        float unit = 1 / (Sprite.UnitsPerWorld * frame.Scale), size = canvas.Y / 2 * unit;
        GetComponent<Camera>()!.Size = size;
        Transform.Position = new Vector3(foot.X - frame.Middle * unit, foot.Y - frame.Foot * unit + size, Transform.Position.Z);
        // The sky is a child of the camera. Scale the camera's transform, so that the sky still fills the screen.
        float seen = canvas.Y / Canvas.ReferenceSize.Y / frame.Scale;
        Transform.LocalScale = new Vector3(seen, seen, 1);
    }
}

/// <summary>If the window is wide enough, limits the safe area to the column beside the room, so that the panels appear there.</summary>
public class ColumnBesideRoom : Component, ISafeAreaModifier
{
    public UIEdgeInsets ModifyEdgeInsets(UIEdgeInsets insets)
    {
        Vector2 canvas = RoomFrame.CanvasSize;
        var frame = RoomFrame.Of(canvas);
        if (!frame.IsBeside)
            return insets;
        // The extra 0.1 units keep the column of panels narrower than the maximum width of the safe area. If rounding made it wider
        // than that, UISafeArea would increase the right inset.
        float pixel = Canvas.PixelsPerUnit, rest = canvas.X - Canvas.ReferenceSize.X + 0.1f;
        return insets + new UIEdgeInsets(0, (rest / 2 + frame.ColumnMiddle) * pixel, 0, (rest / 2 - frame.ColumnMiddle) * pixel);
    }
}

/// <summary>Makes a list of furniture taller where the panels stand beside the room instead of below it.</summary>
public class TallerBesideRoom : WindowFit
{
    public float by;

    private float designed;

    protected override void Fit()
    {
        var rect = (RectTransform)Transform;
        if (designed == 0)
            designed = rect.SizeDelta.Y;
        rect.SizeDelta = rect.SizeDelta with { Y = designed + (RoomFrame.Of(RoomFrame.CanvasSize).IsBeside ? by : 0) };
    }
}

/// <summary>Dims the room behind panels, unless the panels stand beside it. Blocks taps on the room either way.</summary>
public class ShadeOverRoom : WindowFit
{
    private Color? designed;

    protected override void Fit()
    {
        var shade = GetComponent<Fill>()!;
        Color dark = designed ??= shade.Color;
        shade.Color = RoomFrame.Of(RoomFrame.CanvasSize).IsBeside ? dark with { A = 0 } : dark;
    }
}
