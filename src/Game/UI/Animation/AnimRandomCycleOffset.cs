using Lantern;

namespace Tolvane.UI;

/// <summary>Starts a looping animation at a random point of its cycle, so that several copies of an object don't move in step.</summary>
public class AnimRandomCycleOffset : Component
{
    public string cycleOffsetParam = "CYCLE_OFFSET";

    protected override void Activated()
    {
        if (GetComponent<Animator>() is { } animator && animator.HasParameter(cycleOffsetParam, AnimatorParameterKind.Float))
            animator.SetFloat(cycleOffsetParam, GlobalRandom.Value);
    }
}
