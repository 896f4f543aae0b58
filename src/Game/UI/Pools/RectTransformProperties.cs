using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// A copy of a rectangle's layout, to compare it and to restore it later. Layouts are equal if their differences are too small to see.
/// </summary>
public readonly struct RectTransformProperties(RectTransform rect) : IEquatable<RectTransformProperties>
{
    private const float Near = 1e-10f, SameTurn = 0.999999f;

    public readonly Vector2 anchoredPos = rect.AnchoredPosition, anchorMax = rect.AnchorMax, anchorMin = rect.AnchorMin;
    public readonly Vector2 offsetMax = rect.OffsetMax, offsetMin = rect.OffsetMin, pivot = rect.Pivot, sizeDelta = rect.SizeDelta;
    public readonly Quaternion localRotation = rect.LocalRotation;
    public readonly Vector3 localScale = rect.LocalScale;

    public static bool operator ==(in RectTransformProperties a, in RectTransformProperties b) => a.Equals(b);

    public static bool operator !=(in RectTransformProperties a, in RectTransformProperties b) => !a.Equals(b);

    public static bool operator ==(in RectTransformProperties layout, RectTransform rect) =>
        layout.Equals(new RectTransformProperties(rect));

    public static bool operator !=(in RectTransformProperties layout, RectTransform rect) => !(layout == rect);

    public void CopyTo(RectTransform rect)
    {
        rect.Set(anchorMin, anchorMax, pivot, anchoredPos, sizeDelta);
        (rect.LocalRotation, rect.LocalScale) = (localRotation, localScale);
        rect.LocalPosition = rect.LocalPosition with { Z = 0 };
    }

    public bool Equals(RectTransformProperties other) =>
        IsSame(anchoredPos, other.anchoredPos) && IsSame(anchorMax, other.anchorMax) && IsSame(anchorMin, other.anchorMin)
            && IsSame(offsetMax, other.offsetMax)
        && IsSame(offsetMin, other.offsetMin) && IsSame(pivot, other.pivot) && IsSame(sizeDelta, other.sizeDelta)
        && Quaternion.Dot(localRotation, other.localRotation) > SameTurn && Vector3.DistanceSquared(localScale, other.localScale) < Near;

    public override bool Equals(object? obj) => obj is RectTransformProperties other && Equals(other);

    /// <summary>
    /// Uses only values that are set directly. Calculated values may differ by rounding errors, even if the layouts are equal.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(anchorMin, anchorMax, pivot);

    private static bool IsSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Near;
}
