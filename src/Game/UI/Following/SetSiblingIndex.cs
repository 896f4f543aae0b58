using Lantern;

namespace Tolvane.UI;

/// <summary>Lets an animation or a control change an object's index among its siblings, and so the drawing order.</summary>
public class SetSiblingIndex : Component
{
    /// <summary>
    /// The index among the siblings. It is a float, since animations can't change integers. A negative value leaves the index as it is.
    /// </summary>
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
