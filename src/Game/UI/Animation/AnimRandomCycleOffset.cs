using Lantern;

namespace Tolvane.UI;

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
