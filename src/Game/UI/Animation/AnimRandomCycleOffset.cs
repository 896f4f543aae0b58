using Lantern;

namespace Tolvane.UI;

/// <summary>Starts a looping animation at a random part of its cycle, so that copies don't move in step.</summary>
public class AnimRandomCycleOffset : Component
{
    public string cycleOffsetParam = "CYCLE_OFFSET";

    protected override void Activated()
    {
        if (GetComponent<Animator>() is { } animator && animator.HasParameter(cycleOffsetParam, AnimatorParameterKind.Float))
            animator.SetFloat(cycleOffsetParam, GlobalRandom.Value);
    }
}
