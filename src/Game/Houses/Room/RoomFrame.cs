using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// How a room and its column of panels share the window: the panels stand below the room, or beside it where that makes the room
/// larger. All in units of the screens' design.
/// </summary>
/// <param name="Middle">From the middle of the window, like that of the column.</param>
/// <param name="Foot">So high above the window's lower edge the room begins.</param>
public readonly record struct RoomFrame(float Scale, float Middle, float Foot, float ColumnMiddle, bool IsBeside)
{
    private const float RoomWidth = 1080, RoomHeight = 900, ColumnWidth = 1080, Gap = 50;

    /// <summary>Above the panel's edge; or above the bar, with a strip of grass, and below the roof.</summary>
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

    /// <summary>As large as the canvases that fill the window.</summary>
    internal static Vector2 CanvasSize => new Vector2(Camera.ScreenSize.X, Camera.ScreenSize.Y) / Canvas.PixelsPerUnit;
}

/// <summary>Shows the room in its frame.</summary>
public class RoomCamera : WindowFit
{
    /// <summary>The middle of the room's lower edge in the world.</summary>
    public Vector2 foot;

    protected override void Fit()
    {
        Vector2 canvas = RoomFrame.CanvasSize;
        var frame = RoomFrame.Of(canvas);
        float unit = 1 / (Sprite.UnitsPerWorld * frame.Scale), size = canvas.Y / 2 * unit;
        GetComponent<Camera>()!.Size = size;
        Transform.Position = new Vector3(foot.X - frame.Middle * unit, foot.Y - frame.Foot * unit + size, Transform.Position.Z);
        // The sky goes along.
        float seen = canvas.Y / Canvas.ReferenceSize.Y / frame.Scale;
        Transform.LocalScale = new Vector3(seen, seen, 1);
    }
}

/// <summary>Puts the safe area beside it next to the room.</summary>
public class ColumnBesideRoom : Component, ISafeAreaModifier
{
    public UIEdgeInsets ModifyEdgeInsets(UIEdgeInsets insets)
    {
        Vector2 canvas = RoomFrame.CanvasSize;
        var frame = RoomFrame.Of(canvas);
        if (!frame.IsBeside)
            return insets;
        // All that is left of the window, so that there is nothing for the area to share out by itself.
        float pixel = Canvas.PixelsPerUnit, rest = canvas.X - Canvas.ReferenceSize.X + 0.1f;
        return insets + new UIEdgeInsets(0, (rest / 2 + frame.ColumnMiddle) * pixel, 0, (rest / 2 - frame.ColumnMiddle) * pixel);
    }
}

/// <summary>A box of furniture reaches higher where no room stands above it.</summary>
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

/// <summary>Dims the room behind panels. One that stands beside them stays bright; it takes no tap either way.</summary>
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
