/*
 * Gives a sprite a material of its own while active, and controls the additive colour effect on
 * it. Activated remembers the sprite's current material and replaces it, UpdateMaterial copies the
 * settings to the material in use, and Deactivated puts the remembered one back.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Lets a sprite in the world flash in a colour.</summary>
public class SpriteAdditive : Component
{
    [Configured] private Material? m_material;
    [Configured] private bool m_enableAdditive;
    [Configured] private Color m_additiveColor = Color.White;
    [Configured] private float m_blend = 1;

    private SpriteRenderer? m_spriteRndr;
    private Material? before;

    public SpriteRenderer? spriteRndr => m_spriteRndr ??= GetComponent<SpriteRenderer>();

    public Material? material { get => m_material; set { m_material = value; UpdateMaterial(); } }

    public bool enableAdditive { get => m_enableAdditive; set { m_enableAdditive = value; UpdateMaterial(); } }

    public Color additiveColor { get => m_additiveColor; set { m_additiveColor = value; UpdateMaterial(); } }

    public float blend { get => m_blend; set { m_blend = value; UpdateMaterial(); } }

    public void UpdateMaterial()
    {
        if (spriteRndr?.Material is not { } flash)
            return;
        // While the component is inactive, a setter can only switch the effect off, whatever the
        // flag says.
        bool isOn = m_enableAdditive && IsActiveAndEnabled;
        flash.SetKeyword("ENABLE_ADDITIVE_COLOR", isOn);
        if (!isOn)
            return;
        flash.SetColor("_AdditiveColor", m_additiveColor);
        flash.SetFloat("_AdditiveBlend", m_blend);
    }

    protected override void Activated()
    {
        // This must come before the replacement, or Deactivated would restore the copy.
        before = spriteRndr?.Material;
        // Use a copy of the material, so that other sprites with the same material don't flash, too.
        spriteRndr?.Material = m_material == null ? new Material("Sprites/DefaultWithAdditive") : new Material(m_material);
        UpdateMaterial();
    }

    /// <summary>
    /// The setters update the material themselves; this also applies fields that were changed
    /// without them.
    /// </summary>
    protected override void EachFrame() => UpdateMaterial();

    protected override void Deactivated() => spriteRndr?.Material = before;
}
