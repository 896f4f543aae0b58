using System.Numerics;

namespace Lantern;

public enum MaskInteraction { None, Inside, Outside }

/// <summary>
/// Clips drawables to the outline of its sprite, which isn't drawn itself. Drawables with a <see cref="MaskInteraction"/> take the nearest
/// mask in the tree: on their own object, else on the parent, else on a sibling, else further up.
/// </summary>
public sealed class SpriteMask : Component
{
    [Configured] private Sprite? sprite;

    public Sprite? Sprite { get => sprite; set => sprite = value; }

    protected internal override void Activated() => TreeVersion.Bump(GameObject);

    protected internal override void Deactivated() => TreeVersion.Bump(GameObject);

    internal static SpriteMask? NearestTo(GameObject target)
    {
        if (On(target) is { } own)
            return own;
        for (Transform? t = target.Transform.Parent; t != null; t = t.Parent)
        {
            if (On(t.GameObject) is { } above)
                return above;
            for (int i = 0; i < t.ChildCount; i++)
                if (On(t.GetChild(i).GameObject) is { } beside)
                    return beside;
        }
        return null;

        static SpriteMask? On(GameObject candidate) =>
            candidate.GetComponent<SpriteMask>() is { IsActiveAndEnabled: true } mask ? mask : null;
    }

    internal AlphaMask? For(MaskInteraction interaction)
    {
        if (sprite == null)
            return null;
        // The matrix from the unit square to the sprite's area in the world. The mask needs the inverse.
        Rect a = sprite.Area;
        float unit = Transform is RectTransform ? 1 : 1 / Sprite.UnitsPerWorld;
        Matrix3x2 toWorld = new Matrix3x2(a.Width * unit, 0, 0, a.Height * unit, a.X * unit, a.Y * unit) * Transform.WorldMatrix;
        if (!Matrix3x2.Invert(toWorld, out Matrix3x2 fromWorld))
            return null;
        Rect area = Rect.FromMinMax(sprite.UvMin, sprite.UvMax);
        bool isOutside = interaction == MaskInteraction.Outside;
        return new AlphaMask(sprite.Texture, fromWorld, area) { IsFlipped = isOutside, IsOpenOutside = isOutside };
    }
}
