/*
 * Advances a position between 0 and 1 on the curve with the clock, or takes it from percent if
 * isByPercent is set. UpdateTransform does this on activation and in each frame, and can turn the
 * object along the curve.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Moves its object along a curve.</summary>
public class BezierCurveFollow : Component
{
    public BezierCurve? curve;
    public bool isLoop = true, isByPercent, isOrient;
    public float percent, duration = 1, startOffset;
    public int resolution = 10;

    [Configured] private float m_percent;

    public void UpdateTransform()
    {
        if (!curve.IsAlive())
            return;
        float progress = percent;
        if (!isByPercent)
        {
            if (m_percent < 0)
                return;
            m_percent += Clock.Delta / duration;
            // At 1.05 a looping movement continues at 0.05. Otherwise the object is placed at the
            // end, 1, and the stored -1 makes later calls return early.
            progress = m_percent > 1 ? isLoop ? m_percent % 1 : 1 : m_percent;
            // A negative value marks the end of the movement.
            m_percent = m_percent > 1 && !isLoop ? -1 : progress;
        }
        Transform.Position = curve.GetPointAt(progress);
        if (isOrient)
            LookAhead(curve, progress);
    }

    protected override void Created() => m_percent += startOffset;

    protected override void Activated() => UpdateTransform();

    protected override void EachFrame() => UpdateTransform();

    private void LookAhead(BezierCurve path, float progress)
    {
        float step = resolution < 1 ? 0.1f : 1f / resolution;
        // The direction comes from a point one step behind. Near the start there is none, so the
        // curve's first step is used.
        Vector3 direction = progress > step
            ? Transform.Position - path.GetPointAt(progress - step)
            : path.GetPointAt(step) - path.GetPointAt(0);
        // Without a direction in the plane, the rotation stays as it is. The quarter turn makes
        // the object's Y axis, not its X axis, point along the curve.
        if (direction.X != 0 || direction.Y != 0)
            Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(direction.Y, direction.X) - MathF.PI / 2);
    }
}
