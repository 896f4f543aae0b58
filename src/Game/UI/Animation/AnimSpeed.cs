using Lantern;

namespace Tolvane.UI;

/// <summary>Sets the speed of the animator on the same object.</summary>
public class AnimSpeed : Component
{
    [Configured] private float m_speed = 1;

    public float speed { get => m_speed; set => SetSpeed(value); }

    public void SetSpeed(float value)
    {
        m_speed = value;
        GetComponent<Animator>()?.Speed = value;
    }

    protected override void Activated() => SetSpeed(m_speed);
}
