using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Gives an image the size and the pivot of its drawing, so that hats and hands sit where they were drawn.</summary>
public class SpritePivot : Component
{
    public bool setNativeSize = true, setPivot = true, zeroOutPosition = true;

    /// <summary>0 or less sets no bound.</summary>
    public Vector2 maxSize = new(-1);

    private Image? m_image;
    private Sprite? m_originalSprite;
    private Vector2 m_originalPivot;
    private Vector3 m_originalLocalPos;

    public Image? image => m_image ??= GetComponent<Image>();

    public void UpdatePivot()
    {
        if (image?.Sprite is not { } sprite)
            return;
        if (setPivot)
            image.Rect.Pivot = sprite.Pivot;
        if (setNativeSize)
            image.Rect.SetSize(Fit(sprite.Size));
        if (zeroOutPosition)
            image.Transform.LocalPosition = Vector3.Zero;
    }

    protected override void Created() => m_originalSprite = image?.Sprite;

    protected override void Activated()
    {
        if (image == null)
            return;
        (m_originalPivot, m_originalLocalPos) = (image.Rect.Pivot, image.Transform.LocalPosition);
        UpdatePivot();
    }

    protected override void LateFrame()
    {
        if (image?.Sprite == m_originalSprite && !Transform.HasChanged)
            return;
        UpdatePivot();
        m_originalSprite = image?.Sprite;
        Transform.HasChanged = false;
    }

    protected override void Deactivated()
    {
        if (image == null)
            return;
        image.Rect.Pivot = m_originalPivot;
        image.Transform.LocalPosition = m_originalLocalPos;
    }

    private Vector2 Fit(Vector2 size)
    {
        float ratio = size.X / size.Y;
        if (maxSize.X > 0 && size.X > maxSize.X)
            size = new Vector2(maxSize.X, maxSize.X / ratio);
        return maxSize.Y > 0 && size.Y > maxSize.Y ? new Vector2(maxSize.Y * ratio, maxSize.Y) : size;
    }
}
