/*
 * Copies a target's position and, if wanted, its rotation and scale to this object. SetTarget
 * stores the target and camera, measures the offsets to maintain, and updates the object at once.
 * LateFrame repeats the update unless isStatic is set. Positions pass through GetResultPos and
 * GetTargetPosition, which converts between cameras where they differ. FirstFrame stores the
 * transform that ResetTransform restores.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Keeps its object at the position of a target, even if a different camera draws the target.</summary>
public class FollowObject : Component
{
    /// <summary>
    /// The smallest change of position or scale that counts. It is squared where it is used,
    /// because it is compared with squared distances.
    /// </summary>
    private const float Near = 1e-5f;

    public Transform? target;
    [Configured] private Camera? m_targetCamera;
    public Vector3 offsetTranslation;
    public bool followTranslation = true, followRotation, followScale, resetOnDisable, isStatic, maintainOffset;

    private bool m_isFirstTargetSet, m_isTransStored;
    private Vector3 m_storedTrans, m_storedScale = Vector3.One, storedOffsetTrans, storedOffsetScale = Vector3.One;
    private Quaternion m_storedRot = Quaternion.Identity, m_targetRot = Quaternion.Identity;

    /// <summary>The camera that draws the target; found automatically unless it is set.</summary>
    public Camera? targetCamera
    {
        get => m_targetCamera.IsAlive() ? m_targetCamera : target.IsAlive() ? CameraOf(target) : null;
        set => SetTarget(target, value);
    }

    public void SetTarget(Transform? newTarget) => SetTarget(newTarget, m_targetCamera);

    public void SetTarget(Transform? newTarget, Camera? camera)
    {
        (target, m_isFirstTargetSet) = (newTarget, true);
        if (!newTarget.IsAlive())
            return;
        // Must be set before the offset is measured, since GetTargetPosition converts the position
        // through this camera.
        m_targetCamera = camera;
        if (maintainOffset)
        {
            // With the object at x = 12 and the target at 10, the stored offset is 2. The scale is
            // kept as a ratio: 2 to 4 gives 0.5, so a target that grows to 6 gives 3.
            storedOffsetTrans = Transform.Position - GetTargetPosition(newTarget, Vector3.Zero);
            if (followScale)
                storedOffsetScale = Transform.LocalScale / newTarget.LocalScale;
        }
        UpdateTransformToTarget();
    }

    public void UpdateTransformToTarget()
    {
        if (!IsActiveAndEnabled || !target.IsAlive())
            return;
        Vector3 place = GetResultPos(), scale = target.LocalScale * storedOffsetScale;
        bool hasChanged = followTranslation && Vector3.DistanceSquared(Transform.Position, place) >= Near * Near;
        if (followRotation)
        {
            Quaternion rotation = target.Rotation;
            // The dot product is the cosine of half the angle between the rotations, so a turn of
            // less than about 0.16 degrees since the previous call doesn't count.
            hasChanged |= Quaternion.Dot(m_targetRot, rotation) <= 0.999999f;
            m_targetRot = rotation;
        }
        // One sufficient change is enough to write all the parts that are followed.
        if (!hasChanged && !(followScale && Vector3.DistanceSquared(Transform.LocalScale, scale) >= Near * Near))
            return;
        if (followTranslation)
            Transform.Position = place;
        if (followRotation)
            Transform.LocalRotation = m_targetRot;
        if (followScale)
            Transform.LocalScale = scale;
    }

    /// <summary>Restores the position, rotation and scale that the object had before it followed a target.</summary>
    public void ResetTransform()
    {
        if (followTranslation)
            Transform.Position = m_storedTrans;
        if (followRotation)
            Transform.Rotation = m_storedRot;
        if (followScale)
            Transform.LocalScale = m_storedScale;
    }

    public Camera? GetTransformCamera(Transform trans) => m_targetCamera.IsAlive() ? m_targetCamera : CameraOf(trans);

    /// <summary>
    /// Returns the camera that draws an object. Not cached, since a panel changes its camera when another panel opens over it.
    /// </summary>
    private static Camera? CameraOf(Transform trans) => trans.GetComponentInParent<Canvas>()?.DrawingCamera ?? Camera.Main;

    public static Vector3 GetTargetWorldPos(Transform? of)
    {
        if (!of.IsAlive())
            return Vector3.Zero;
        // A rectangle is followed at its centre, wherever its pivot is.
        return of is RectTransform rect ? rect.TransformPoint(new Vector3(rect.Rect.Center, 0)) : of.Position;
    }

    /// <summary>Returns where the target appears on the screen, in world coordinates of the follower's own camera.</summary>
    public Vector3 GetTargetPosition(Transform? of, Vector3 cameraSpaceOffset)
    {
        Vector3 place = GetTargetWorldPos(of);
        // Goes through screen coordinates only if both cameras are known and differ. The depth is
        // taken from the target, not from the conversion.
        if (of.IsAlive() && GetTransformCamera(of) is { } theirs && CameraOf(Transform) is { } own && theirs != own)
            place = own.ScreenToWorld(theirs.WorldToScreen(place)) with { Z = place.Z };
        return place + cameraSpaceOffset;
    }

    /// <summary>
    /// Without a living target this is the object's own position, so callers see no movement.
    /// </summary>
    public Vector3 GetResultPos() =>
        target.IsAlive() ? GetTargetPosition(target, storedOffsetTrans + offsetTranslation) : Transform.Position;

    protected override void FirstFrame()
    {
        (m_storedTrans, m_storedRot, m_storedScale) = (Transform.Position, Transform.Rotation, Transform.LocalScale);
        m_isTransStored = true;
        // Skipped if SetTarget has already run. With maintainOffset, a second run would measure
        // the offset from the moved object and so count offsetTranslation twice: with 10
        // maintained and 5 added, it would store 15 and place the object at 20.
        if (!m_isFirstTargetSet)
            SetTarget(target, m_targetCamera);
    }

    protected override void LateFrame()
    {
        if (!isStatic)
            UpdateTransformToTarget();
    }

    protected override void Deactivated()
    {
        // Before FirstFrame the stored values are only defaults, and a reset would move the object
        // to the origin.
        if (resetOnDisable && m_isTransStored)
            ResetTransform();
    }
}
