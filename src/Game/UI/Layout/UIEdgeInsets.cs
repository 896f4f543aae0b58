/*
 * Holds one inset per side and calculates with them side by side, so that UISafeArea can add up
 * device, banner and custom insets and pass the sum through each ISafeAreaModifier in turn.
 */
namespace Tolvane.UI;

/// <summary>Distances from the four sides of a rectangle.</summary>
public struct UIEdgeInsets(float top, float left, float bottom, float right)
{
    /// <summary>
    /// The constructor takes top, left, bottom, right, unlike the order here; swapped arguments
    /// would still compile, as all are floats.
    /// </summary>
    public float left = left, right = right, top = top, bottom = bottom;

    public static UIEdgeInsets operator +(UIEdgeInsets a, UIEdgeInsets b) =>
        new(a.top + b.top, a.left + b.left, a.bottom + b.bottom, a.right + b.right);

    public static UIEdgeInsets operator -(UIEdgeInsets a, UIEdgeInsets b) =>
        new(a.top - b.top, a.left - b.left, a.bottom - b.bottom, a.right - b.right);

    public static UIEdgeInsets operator *(UIEdgeInsets a, float by) => new(a.top * by, a.left * by, a.bottom * by, a.right * by);

    /// <summary>
    /// Dividing by 4 multiplies each side by 0.25. Zero makes the factor infinite, and a side of 0
    /// then becomes NaN.
    /// </summary>
    public static UIEdgeInsets operator /(UIEdgeInsets a, float by) => a * (1 / by);

    public static UIEdgeInsets Min(UIEdgeInsets a, UIEdgeInsets b) =>
        new(Math.Min(a.top, b.top), Math.Min(a.left, b.left), Math.Min(a.bottom, b.bottom), Math.Min(a.right, b.right));

    public static UIEdgeInsets Max(UIEdgeInsets a, UIEdgeInsets b) =>
        new(Math.Max(a.top, b.top), Math.Max(a.left, b.left), Math.Max(a.bottom, b.bottom), Math.Max(a.right, b.right));
}

/// <summary>A component that changes the insets of the <see cref="UISafeArea"/> on the same object.</summary>
public interface ISafeAreaModifier { UIEdgeInsets ModifyEdgeInsets(UIEdgeInsets insets); }
