/*
 * Hands a configured offset to a float parameter of the Animator on the same object, on each
 * activation and whenever the offset is set.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Starts a looping animation at a given point of its cycle.</summary>
public class AnimCycleOffset : Component
{
    public string cycleOffsetParam = "CYCLE_OFFSET";

    [Configured] private float m_cycleOffset;

    public float cycleOffset { get => m_cycleOffset; set => SetCycleOffset(value); }

    public void SetCycleOffset(float value)
    {
        m_cycleOffset = value;
        // Without an Animator or a float parameter of that name, the value is only stored.
        if (GetComponent<Animator>() is { } animator && animator.HasParameter(cycleOffsetParam, AnimatorParameterKind.Float))
            animator.SetFloat(cycleOffsetParam, value);
    }

    protected override void Activated() => SetCycleOffset(m_cycleOffset);
}
