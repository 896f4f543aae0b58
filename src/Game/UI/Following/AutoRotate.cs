using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Rotates its object, at a constant or a random speed.</summary>
public class AutoRotate : Component
{
    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 speed;

    /// <summary>
    /// Whether the speed is random, between <see cref="minSpeed"/> and <see cref="maxSpeed"/>. It changes at random intervals or, if
    /// <see cref="maxSpeedChangeInterval"/> is 0, only when the component is activated.
    /// </summary>
    public bool randomize;
    public Vector3 minSpeed, maxSpeed;
    public float minSpeedChangeInterval = 1, maxSpeedChangeInterval = 1;

    private Vector3 curSpeed;
    private double nextChange;

    protected override void Activated() => nextChange = 0;

    protected override void EachFrame()
    {
        if (!randomize)
            curSpeed = speed;
        else if (Clock.Time >= nextChange)
            ChangeSpeed();
        Transform.LocalRotation *= Angles.ToQuaternion(curSpeed * Clock.Delta);
    }

    private void ChangeSpeed()
    {
        nextChange = maxSpeedChangeInterval > 0
            ? Clock.Time + GlobalRandom.Range(minSpeedChangeInterval, maxSpeedChangeInterval)
            : double.PositiveInfinity;
        curSpeed = new Vector3(
            GlobalRandom.Range(minSpeed.X, maxSpeed.X), GlobalRandom.Range(minSpeed.Y, maxSpeed.Y),
            GlobalRandom.Range(minSpeed.Z, maxSpeed.Z));
    }
}
