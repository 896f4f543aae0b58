using Lantern;

namespace Tolvane.UI;

/// <summary>Lets an animation or a control change an object's place among its siblings, and so what lies over what.</summary>
public class SetSiblingIndex : Component
{
    /// <summary>Animations know no whole numbers; below 0 the place is left alone.</summary>
    [Configured] private float m_siblingIndex = -1;

    public float siblingIndex { get => m_siblingIndex; set => Set(value); }

    public void Set(float index)
    {
        if (index < 0)
            return;
        m_siblingIndex = index;
        Transform.SiblingIndex = (int)index;
    }

    public void SetAsFirstSibling() => Set(0);

    public void SetAsLastSibling()
    {
        Transform.SetAsLastSibling();
        m_siblingIndex = Transform.SiblingIndex;
    }

    protected override void ValuesAnimated() => Set(m_siblingIndex);
}
