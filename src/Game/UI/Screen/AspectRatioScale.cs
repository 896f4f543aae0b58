/*
 * Computes one scale factor from the height-to-width ratio of a reference size and that of the
 * current screen. The shorter overloads fill in the defaults and end in the two-argument one,
 * which reads the screen size at each call.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Calculates a scale factor for objects on screens whose aspect ratio differs from the design.</summary>
public static class AspectRatioScale
{
    public enum ScaleMode { None = 0, ExpandAndShrink = 1, Expand = 2, Shrink = 3 }

    public static readonly ScaleMode defaultScaleMode = ScaleMode.Shrink;
    public static readonly Vector2 defaultReferenceScreenSize = new(1536.75f, 2732);

    public static float GetScale() => GetScale(defaultScaleMode, defaultReferenceScreenSize);

    public static float GetScale(ScaleMode scaleMode) => GetScale(scaleMode, defaultReferenceScreenSize);

    public static float GetScale(Vector2 refScreenSize) => GetScale(defaultScaleMode, refScreenSize);

    public static float GetScale(ScaleMode scaleMode, Vector2 refScreenSize)
    {
        Vector2Int screen = Camera.ScreenSize;
        // The default reference is about 1.78 high per unit of width. A 1080x2400 screen (2.22)
        // gives 0.8, which Expand turns into 1; a 1536x2048 screen (1.33) gives 1.33, which Shrink
        // turns into 1.
        float ratio = refScreenSize.Y / refScreenSize.X / ((float)screen.Y / screen.X);
        return scaleMode switch
        {
            ScaleMode.Shrink => Math.Min(ratio, 1),
            ScaleMode.Expand => Math.Max(ratio, 1),
            ScaleMode.ExpandAndShrink => ratio,
            _ => 1,
        };
    }
}
