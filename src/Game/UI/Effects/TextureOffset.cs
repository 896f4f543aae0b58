using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Lets the picture of a graphic run through its frame.</summary>
public class TextureOffset : Component, IMaterialModifier
{
    public string propertyName = "_MainTex";
    public Graphic? graphic;
    [Configured] private Vector2 m_textureOffset;
    [Configured] private Material? m_material;

    public Vector2 textureOffset { get => m_textureOffset; set { m_textureOffset = value; SetDirty(); } }

    public Material? material { get => m_material; set { m_material = value; SetDirty(); } }

    public Material GetModifiedMaterial(Material baseMaterial)
    {
        if (IsActiveAndEnabled)
            baseMaterial.SetTextureOffset(propertyName, m_textureOffset);
        return baseMaterial;
    }

    public void SetDirty() => graphic?.SetMaterialDirty();

    protected override void Activated() => SetDirty();

    protected override void ValuesAnimated() => SetDirty();
}
