using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Moves the texture of a graphic while the graphic itself stays in place, for example for flowing water, clouds or conveyor belts.
/// </summary>
public class TextureOffset : Component
{
    public string propertyName = "_MainTex";
    public Graphic? graphic;

    [Configured] private Vector2 m_textureOffset;

    private Material? own, before;

    public Vector2 textureOffset
    {
        get => m_textureOffset;
        set
        {
            m_textureOffset = value;
            own?.SetTextureOffset(propertyName, value);
        }
    }

    protected override void Activated()
    {
        if (graphic == null)
            return;
        // Use a copy of the material, so that other graphics with the same material don't move, too.
        before = graphic.Material;
        graphic.Material = own = before == null ? new Material(nameof(TextureOffset)) : new Material(before);
        textureOffset = m_textureOffset;
    }

    protected override void ValuesAnimated() => textureOffset = m_textureOffset;

    protected override void Deactivated()
    {
        if (own != null)
            graphic!.Material = before;
        own = null;
    }
}
