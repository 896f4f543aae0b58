using Lantern;

namespace Tolvane.UI;

/// <summary>Rotates the sprite without its object, so that child objects stay upright.</summary>
public class SpriteRotation : Component
{
    /// <summary>The rotation in degrees, counter-clockwise.</summary>
    public float rotationAngle;

    private Material? own;

    protected override void Activated()
    {
        if (own == null && GetComponent<SpriteRenderer>() is { } picture)
            picture.Material = own = picture.Material == null ? new Material(nameof(SpriteRotation)) : new Material(picture.Material);
        EachFrame();
    }

    protected override void EachFrame() => own?.SetFloat("_Rotation", rotationAngle);
}
