using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Fits an image to each new sprite: takes over its pivot and, within limits, its size.</summary>
public class SpritePivot : Component
{
    public bool setNativeSize = true, setPivot = true, zeroOutPosition = true;

    /// <summary>Maximum width and height; -1 for no limit.</summary>
    public Vector2 maxSize = new(-1);

    private Image? image;
    private Sprite? fitted;
    private Vector2 originalPivot;
    private Vector3 originalLocalPos;

    public void UpdatePivot()
    {
        fitted = image?.Sprite;
        if (fitted == null)
            return;
        if (setPivot)
            image!.Rect.Pivot = fitted.Pivot;
        if (setNativeSize)
            image!.Rect.SetSize(FitInto(maxSize, fitted.Size));
        if (zeroOutPosition)
            image!.Transform.LocalPosition = Vector3.Zero;
        Transform.HasChanged = false;
    }

    /// <summary>Scales a size down until it is within the limits, keeping its proportions.</summary>
    public static Vector2 FitInto(Vector2 most, Vector2 size)
    {
        if (most.X > 0 && size.X > most.X)
            size *= most.X / size.X;
        if (most.Y > 0 && size.Y > most.Y)
            size *= most.Y / size.Y;
        return size;
    }

    protected override void Activated()
    {
        image ??= GetComponent<Image>();
        if (image == null)
            return;
        (originalPivot, originalLocalPos) = (image.Rect.Pivot, image.Transform.LocalPosition);
        UpdatePivot();
    }

    protected override void LateFrame()
    {
        if (image != null && (image.Sprite != fitted || Transform.HasChanged))
            UpdatePivot();
    }

    protected override void Deactivated()
    {
        if (image != null)
            (image.Rect.Pivot, image.Transform.LocalPosition) = (originalPivot, originalLocalPos);
    }
}
