using Lantern;

namespace Tolvane.UI;

/// <summary>Destroys this component's object after a target object has been destroyed.</summary>
public class DestroyWithTarget : Component
{
    public GameObject? target;
    public float delay;

    private bool m_isDestroyed;

    protected override void LateFrame()
    {
        if (m_isDestroyed || target == null || target.IsAlive())
            return;
        m_isDestroyed = true;
        GameObject.Destroy(GameObject, Math.Max(0, delay));
    }
}
