using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>A rectangle's whole place, to be given back later.</summary>
public readonly record struct RectTransformProperties(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 AnchoredPosition, Vector2 SizeDelta, Quaternion Rotation, Vector3 Scale)
{
    public static RectTransformProperties Of(RectTransform rect) =>
        new(rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta, rect.LocalRotation, rect.LocalScale);

    public void CopyTo(RectTransform rect)
    {
        rect.Set(AnchorMin, AnchorMax, Pivot, AnchoredPosition, SizeDelta);
        (rect.LocalRotation, rect.LocalScale) = (Rotation, Scale);
    }
}
