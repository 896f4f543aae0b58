using Lantern;

namespace Tolvane.UI;

/// <summary>Starts an endless movement at another point of its round.</summary>
public class AnimCycleOffset : Component
{
    public string cycleOffsetParam = "CYCLE_OFFSET";
    [Configured] private float m_cycleOffset;

    public float cycleOffset { get => m_cycleOffset; set => SetCycleOffset(value); }

    public void SetCycleOffset(float value)
    {
        m_cycleOffset = value;
        if (GetComponent<Animator>() is { } animator && animator.HasParameter(cycleOffsetParam, AnimatorParameterKind.Float))
            animator.SetFloat(cycleOffsetParam, value);
    }

    protected override void Activated() => SetCycleOffset(m_cycleOffset);
}

/// <summary>Lets copies of one movement run out of step.</summary>
public class AnimRandomCycleOffset : Component
{
    public string cycleOffsetParam = "CYCLE_OFFSET";

    protected override void Activated()
    {
        if (GetComponent<Animator>() is { } animator && animator.HasParameter(cycleOffsetParam, AnimatorParameterKind.Float))
            animator.SetFloat(cycleOffsetParam, GlobalRandom.Value);
    }
}

/// <summary>Keeps an animator's speed over switching off and on.</summary>
public class AnimSpeed : Component
{
    [Configured] private float m_speed = 1;

    public float speed
    {
        get => m_speed;
        set
        {
            if (m_speed != value)
                SetSpeed(value);
        }
    }

    public void SetSpeed(float value)
    {
        m_speed = value;
        GetComponent<Animator>()?.Speed = value;
    }

    protected override void Activated() => SetSpeed(m_speed);
}

/// <summary>Lets a button or an event of a template set a trigger.</summary>
public class AnimTrigger : Component
{
    public Animator? targetAnim;

    public void SetTrigger(string triggerName) => targetAnim?.SetTrigger(triggerName);
}

/// <summary>Lets an animation move its object in the drawing order.</summary>
public class SortingGroupAnim : Component
{
    [Configured] private int m_sortingOrder;
    private SortingGroup? m_sortingGroup;

    public int sortingOrder { get => m_sortingOrder; set => SetSortingOrder(value); }

    public void SetSortingOrder(int order)
    {
        m_sortingOrder = order;
        (m_sortingGroup ??= GetComponent<SortingGroup>())?.SortingOrder = order;
    }

    protected override void Activated() => SetSortingOrder(m_sortingOrder);

    protected override void EachFrame() => SetSortingOrder(m_sortingOrder);
}
