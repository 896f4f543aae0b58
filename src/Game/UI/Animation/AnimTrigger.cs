using Lantern;

namespace Tolvane.UI;

/// <summary>Lets a control or an animation trigger another animator.</summary>
public class AnimTrigger : Component
{
    public Animator? targetAnim;

    public void SetTrigger(string triggerName) => targetAnim?.SetTrigger(triggerName);
}
