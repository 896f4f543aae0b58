using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Turns its object about all three axes, steadily or by whims.</summary>
public class AutoRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public Vector3 speed, minSpeed, maxSpeed;
    public bool randomize;
    public float minSpeedChangeInterval = 1, maxSpeedChangeInterval = 1;

    private Vector3 m_curSpeed;
    private float m_curSpeedChangeInterval = -1;
    private double m_lastSpeedChangeTime;

    protected override void Activated()
    {
        if (minSpeedChangeInterval > 0 && maxSpeedChangeInterval > 0)
            m_curSpeedChangeInterval = GlobalRandom.Range(minSpeedChangeInterval, maxSpeedChangeInterval);
        else
            m_curSpeed = RandomSpeed();
    }

    protected override void EachFrame()
    {
        if (!randomize)
            m_curSpeed = speed;
        else if (m_curSpeedChangeInterval > 0 && Clock.Time - m_lastSpeedChangeTime > m_curSpeedChangeInterval)
        {
            m_curSpeed = RandomSpeed();
            m_curSpeedChangeInterval = GlobalRandom.Range(minSpeedChangeInterval, maxSpeedChangeInterval);
            m_lastSpeedChangeTime = Clock.Time;
        }
        if (m_curSpeed != Vector3.Zero)
            Transform.LocalRotation *= Angles.ToQuaternion(m_curSpeed * Clock.Delta);
    }

    private Vector3 RandomSpeed() =>
        new(GlobalRandom.Range(minSpeed.X, maxSpeed.X), GlobalRandom.Range(minSpeed.Y, maxSpeed.Y), GlobalRandom.Range(minSpeed.Z, maxSpeed.Z));
}
