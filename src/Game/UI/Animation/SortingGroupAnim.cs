using Lantern;

namespace Tolvane.UI;

/// <summary>Lets an animation change the sorting order of its object.</summary>
public class SortingGroupAnim : Component
{
    [Configured] private int m_sortingOrder;

    private SortingGroup? sortingGroup;

    public int sortingOrder { get => m_sortingOrder; set => SetSortingOrder(value); }

    public void SetSortingOrder(int order)
    {
        m_sortingOrder = order;
        (sortingGroup ??= GetComponent<SortingGroup>())?.SortingOrder = order;
    }

    protected override void Activated() => SetSortingOrder(m_sortingOrder);

    // Animations change only the field, so apply its value in each frame.
    protected override void EachFrame() => SetSortingOrder(m_sortingOrder);
}
