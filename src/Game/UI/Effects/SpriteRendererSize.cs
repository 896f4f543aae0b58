using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Lets an animation change the size of a sliced or tiled sprite in the world.</summary>
public class SpriteRendererSize : Component
{
    [Configured] private Vector2 m_size = Vector2.One;

    /// <summary>The size of the sprite in world units.</summary>
    public Vector2 size { get => m_size; set => SetSize(value); }

    public void SetSize(Vector2 newSize)
    {
        m_size = newSize;
        GetComponent<SpriteRenderer>()?.DrawnSize = newSize * Sprite.UnitsPerWorld;
    }

    protected override void Activated() => SetSize(m_size);

    protected override void ValuesAnimated() => SetSize(m_size);
}
