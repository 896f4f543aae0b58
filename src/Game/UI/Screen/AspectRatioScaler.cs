/*
 * Writes the factor from AspectRatioScale into the object's local X and Y scale, on activation and
 * after either property is set. Nothing here watches the screen size, so a later change takes
 * effect at the next UpdateScale.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Scales its object on screens whose aspect ratio differs from the design.</summary>
public class AspectRatioScaler : Component
{
    [Configured] private AspectRatioScale.ScaleMode m_scaleMode = AspectRatioScale.ScaleMode.ExpandAndShrink;
    [Configured] private Vector2 m_refScreenSize = AspectRatioScale.defaultReferenceScreenSize;

    public AspectRatioScale.ScaleMode scaleMode
    {
        get => m_scaleMode;
        set
        {
            m_scaleMode = value;
            UpdateScale();
        }
    }

    public Vector2 refScreenSize
    {
        get => m_refScreenSize;
        set
        {
            m_refScreenSize = value;
            UpdateScale();
        }
    }

    public void UpdateScale()
    {
        // A value set while the component is inactive is only stored; Activated applies it later.
        // Z keeps its current scale.
        if (IsActiveAndEnabled)
            Transform.LocalScale = new Vector3(new Vector2(AspectRatioScale.GetScale(m_scaleMode, m_refScreenSize)),
                Transform.LocalScale.Z);
    }

    protected override void Activated() => UpdateScale();
}
