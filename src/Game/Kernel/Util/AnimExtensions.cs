using System.Collections;
using Lantern;

namespace Tolvane.Util;

public static class AnimExtensions
{
    public static bool HasParameter(this Animator? animator, string name, AnimatorParameterKind type) =>
        animator.IsAlive() && animator.HasParameter(name, type);

    /// <summary>Goes to that share of the present state. Our animators have one layer.</summary>
    public static Animator SetTimeForCurrentClip(this Animator animator, float percent, int layer = 0)
    {
        if (animator.IsInitialized)
            animator.Play(animator.StateName, percent);
        return animator;
    }

    public static bool IsAnimStateTag(this Animator? animator, string tagCheck) => animator.IsAlive() && animator.StateTag == tagCheck;

    /// <summary>Runs until the state with that tag has come; one that is there already costs no frame.</summary>
    public static IEnumerator WaitForAnimStateTag(this Animator? animator, string tagCheck)
    {
        while (animator.IsAlive() && animator.StateTag != tagCheck)
            yield return null;
    }
}
