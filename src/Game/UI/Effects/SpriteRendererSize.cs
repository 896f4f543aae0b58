using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Lets an animation stretch a sliced or tiled picture of the world.</summary>
public class SpriteRendererSize : Component
{
    [Configured] private Vector2 m_size = Vector2.One;

    /// <summary>In units of the world.</summary>
    public Vector2 size { get => m_size; set => SetSize(value); }

    public void SetSize(Vector2 newSize)
    {
        m_size = newSize;
        GetComponent<SpriteRenderer>()?.DrawnSize = newSize * Sprite.UnitsPerWorld;
    }

    protected override void Activated() => SetSize(m_size);

    protected override void ValuesAnimated() => SetSize(m_size);
}
