/*
 * Gives the graphic on the same object a material of its own and writes the colour and a shader
 * keyword into it. FirstFrame finds the graphic and creates the material. Until then SetDirty does
 * nothing; afterwards setters, animations and activation only mark the material dirty, and
 * GetModifiedMaterial writes the values.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Draws a graphic in a single colour, as the silhouette of something that the player doesn't know yet.</summary>
public class UIColorOverride : Component, IMaterialModifier, ITolAssetRendererHandler
{
    [Configured] private string m_colorProperty = "_OverrideColor";
    [Configured] private bool m_enableOverrideColor = true;
    [Configured] private Color m_overrideColor = Color.White;
    [Configured] private Material? m_material;

    private Graphic? graphic_;

    public string colorProperty { get => m_colorProperty; set { m_colorProperty = value; SetDirty(); } }

    public bool enableOverrideColor { get => m_enableOverrideColor; set { m_enableOverrideColor = value; SetDirty(); } }

    public Color overrideColor { get => m_overrideColor; set { m_overrideColor = value; SetDirty(); } }

    public Material? material { get => m_material; set { m_material = value; SetDirty(); } }

    public void SetDirty() => graphic_?.SetMaterialDirty();

    public void UpdateMaterial(Material? newMaterial) => material = newMaterial;

    public Material GetModifiedMaterial(Material baseMaterial)
    {
        if (Material.HasProperty(m_colorProperty))
            baseMaterial.SetColor(m_colorProperty, m_overrideColor);
        // The keyword also depends on the active state, so the dirty mark that Deactivated sets
        // leads to the override being switched off.
        baseMaterial.SetKeyword("ENABLE_OVERRIDE_COLOR", IsActiveAndEnabled && m_enableOverrideColor);
        return baseMaterial;
    }

    protected override void Activated() => SetDirty();

    protected override void Deactivated() => SetDirty();

    protected override void FirstFrame()
    {
        graphic_ = GetComponent<Graphic>();
        // A copy, since GetModifiedMaterial changes the material that it receives; a shared
        // m_material would carry the colour to other graphics.
        graphic_?.Material = m_material == null ? new Material("ColorOverride") : new Material(m_material);
    }

    protected override void ValuesAnimated() => SetDirty();
}
