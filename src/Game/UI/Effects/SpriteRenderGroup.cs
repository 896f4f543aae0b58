using Lantern;

namespace Tolvane.UI;

/// <summary>One opacity for all pictures of the world at and below an object.</summary>
public class SpriteRenderGroup : Component
{
    [Configured] private float m_alpha = 1;
    [Configured] private bool m_alwaysUpdateHierarchy;

    private readonly List<SpriteRenderer> spriteRndrs_ = [];

    public float alpha { get => m_alpha; set => m_alpha = value; }

    public bool alwaysUpdateHierarchy { get => m_alwaysUpdateHierarchy; set => m_alwaysUpdateHierarchy = value; }

    protected override void Activated() => Collect();

    protected override void LateFrame()
    {
        if (m_alwaysUpdateHierarchy)
            Collect();
        foreach (SpriteRenderer renderer in spriteRndrs_)
            if (renderer.IsAlive())
                renderer.Color = renderer.Color.WithAlpha(m_alpha);
    }

    private void Collect()
    {
        spriteRndrs_.Clear();
        GameObject.GetComponentsInChildren(spriteRndrs_);
    }
}
