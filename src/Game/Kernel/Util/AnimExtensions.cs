using System.Collections;
using Lantern;

namespace Tolvane.Util;

public static class AnimExtensions
{
    public static bool HasParameter(this Animator? animator, string name, AnimatorParameterKind type) =>
        animator.IsAlive() && animator.HasParameter(name, type);

    /// <summary>
    /// Jumps to a time in the current state, as a fraction (0 to 1) of its length. The layer is ignored: our animators have only one.
    /// </summary>
    public static Animator SetTimeForCurrentClip(this Animator animator, float percent, int layer = 0)
    {
        if (animator.IsInitialized)
            animator.Play(animator.StateName, percent);
        return animator;
    }

    public static bool IsAnimStateTag(this Animator? animator, string tagCheck) => animator.IsAlive() && animator.StateTag == tagCheck;

    /// <summary>
    /// Coroutine that waits until the animator is in a state with the given tag. Ends at once if it already is, or if the animator is gone.
    /// </summary>
    public static IEnumerator WaitForAnimStateTag(this Animator? animator, string tagCheck)
    {
        while (animator.IsAlive() && animator.StateTag != tagCheck)
            yield return null;
    }
}
