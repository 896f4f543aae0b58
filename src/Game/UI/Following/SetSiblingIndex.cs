using Lantern;

namespace Tolvane.UI;

/// <summary>The place among its siblings, as a value that animations can change.</summary>
public class SetSiblingIndex : Component
{
    [Configured] private float m_siblingIndex = -1;

    public float siblingIndex { get => m_siblingIndex; set => Set(value); }

    public void Set(float value)
    {
        if (value < 0)
            return;
        m_siblingIndex = value;
        Transform.SiblingIndex = (int)value;
    }

    public void SetAsFirstSibling()
    {
        Transform.SetAsFirstSibling();
        m_siblingIndex = Transform.SiblingIndex;
    }

    public void SetAsLastSibling()
    {
        Transform.SetAsLastSibling();
        m_siblingIndex = Transform.SiblingIndex;
    }

    protected override void ValuesAnimated() => Set(m_siblingIndex);
}

/// <summary>Takes the pointer without being seen.</summary>
public class GraphicSelectable : Graphic
{
    public override void Draw(SpriteBatch batch, float alpha) { }
}
