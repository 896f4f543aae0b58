using Lantern;

namespace Tolvane.UI;

/// <summary>Goes when another object has gone.</summary>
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
