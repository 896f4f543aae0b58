using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The drawn size of a stretched or tiled picture, as a value that animations can change.</summary>
public class SpriteRendererSize : Component
{
    [Configured] private Vector2 _size = Vector2.One;
    private SpriteRenderer? _spriteRndr;

    public SpriteRenderer? spriteRndr => _spriteRndr ??= GetComponent<SpriteRenderer>();

    public Vector2 size { get => _size; set => SetSize(value); }

    /// <summary>In units of the world.</summary>
    public void SetSize(Vector2 value)
    {
        _size = value;
        spriteRndr?.DrawnSize = value * Sprite.UnitsPerWorld;
    }

    protected override void Activated() => SetSize(_size);
}

/// <summary>Turns a picture in its place, without turning what hangs on its object.</summary>
public class SpriteRotation : Component
{
    public float rotationAngle;

    private Material? runtimeMaterial_;

    protected override void Activated()
    {
        if (runtimeMaterial_ == null && GetComponent<SpriteRenderer>() is { } renderer)
            renderer.Material = runtimeMaterial_ = renderer.Material == null ? new Material("SpriteRotation") : new Material(renderer.Material);
        EachFrame();
    }

    protected override void EachFrame() => runtimeMaterial_?.SetFloat("_Rotation", rotationAngle);
}

/// <summary>Shows one of several pictures by number. Each is loaded when it is first shown.</summary>
public class SpriteSelector : Component
{
    public TolAssetSpriteRenderer? spriteRenderer;
    public TolAssetSprite[] sprites = [];
    [Configured] private int m_selectedIndex;

    private int m_displayedIndex = -1;

    public int selectedIndex { get => m_selectedIndex; set => SetSpriteIndex(value); }

    public void SetSpriteIndex(int index)
    {
        if (index == m_displayedIndex || index < 0 || index >= sprites.Length)
            return;
        m_displayedIndex = m_selectedIndex = index;
        spriteRenderer?.SetAndUpdateSprite(sprites[index]);
    }

    // An animation changes the stored number, not the property.
    protected override void EachFrame() => SetSpriteIndex(m_selectedIndex);
}
