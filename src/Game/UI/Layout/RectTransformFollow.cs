using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Keeps its rectangle over an object on the screen or in the world, in the same size, even if a different camera draws that object.
/// </summary>
public class RectTransformFollow : Component
{
    [Configured] private Transform? m_target;
    [Configured] private Camera? m_targetCamera;
    [Configured] private Vector2 m_offset;
    [Configured] private float m_topMargin, m_botMargin, m_leftMargin, m_rightMargin;
    [Configured] private bool m_isOverrideSize;
    [Configured] private Vector2 m_overrideWorldSize;

    /// <summary>Whether the rectangle follows at the end of the frame, after everything else has moved.</summary>
    public bool isLateUpdate;

    /// <summary>Whether the rectangle only moves after one of this component's properties has changed.</summary>
    public bool isStatic;

    private Canvas? m_canvas;
    private bool m_isDirty = true;
    private Matrix3x2 seenPlace, ownPlace;
    private Vector2 seenSize, seenCanvas, ownSize;
    private Rect seenView;

    public Canvas? canvas => m_canvas ??= GetComponentInParent<Canvas>();

    public Transform? target { get => m_target; set => Change(ref m_target, value); }

    public Vector2 offset { get => m_offset; set => Change(ref m_offset, value); }

    public float topMargin { get => m_topMargin; set => Change(ref m_topMargin, value); }

    public float botMargin { get => m_botMargin; set => Change(ref m_botMargin, value); }

    public float leftMargin { get => m_leftMargin; set => Change(ref m_leftMargin, value); }

    public float rightMargin { get => m_rightMargin; set => Change(ref m_rightMargin, value); }

    public bool isOverrideSize { get => m_isOverrideSize; set => Change(ref m_isOverrideSize, value); }

    public Vector2 overrideWorldSize { get => m_overrideWorldSize; set => Change(ref m_overrideWorldSize, value); }

    public void SetTarget(Transform? targetTrans, Camera? targetCamera)
    {
        (m_target, m_targetCamera, m_isOverrideSize) = (targetTrans, targetCamera, false);
        MoveNow();
    }

    public void SetTarget(Transform? targetTrans, Vector2 worldSize, Camera? targetCamera)
    {
        SetTarget(targetTrans, targetCamera);
        SetWorldSize(worldSize);
    }

    public void SetWorldSize(Vector2 worldSize)
    {
        (m_isOverrideSize, m_overrideWorldSize) = (true, worldSize);
        MoveNow();
    }

    public void SetTargetCamera(Camera? targetCamera) => Change(ref m_targetCamera, targetCamera);

    public void SetDirty() => m_isDirty = true;

    protected override void Activated()
    {
        SetDirty();
        UpdateTransform();
    }

    protected override void ParentChanged() => m_canvas = null;

    protected override void EachFrame()
    {
        if (!isLateUpdate)
            FollowIfMoved();
    }

    protected override void LateFrame()
    {
        if (isLateUpdate)
            FollowIfMoved();
    }

    /// <summary>
    /// Moves to the target at once: an object created in this frame is drawn before its first update. Moves again at the next update, in
    /// case the target has moved, too.
    /// </summary>
    private void MoveNow()
    {
        if (IsActiveAndEnabled)
            UpdateTransform();
        SetDirty();
    }

    private void FollowIfMoved()
    {
        // Compare with the last values. The target's HasChanged is not enough: another follower may have reset it, and the camera, the
        // canvas and this rectangle can change without the target.
        bool hasMoved = !isStatic && m_target.IsAlive()
            && (m_target.WorldMatrix != seenPlace || m_target is RectTransform rect && rect.Size != seenSize || View != seenView
                || Transform.WorldMatrix != ownPlace
                || Transform is RectTransform own && own.Size != ownSize || CanvasSize != seenCanvas);
        if (m_isDirty || hasMoved)
            UpdateTransform();
    }

    private Vector2 CanvasSize => canvas.IsAlive() ? UIExtensions.SizeOf(canvas) : default;

    private Rect View => m_targetCamera.IsAlive() ? m_targetCamera.WorldRect : default;

    private void UpdateTransform()
    {
        m_isDirty = false;
        if (!m_target.IsAlive() || Transform is not RectTransform own)
            return;
        (seenPlace, seenSize) = (m_target.WorldMatrix, (m_target as RectTransform)?.Size ?? default);
        (seenView, seenCanvas) = (View, CanvasSize);
        Vector3 position = m_target.Position + new Vector3(m_offset, 0);
        bool hasSize = true;
        if (m_isOverrideSize)
        {
            Resize(own, m_overrideWorldSize);
        }
        else if (m_target is RectTransform followed)
        {
            own.Pivot = followed.Pivot;
            Resize(own, followed.GetWorldRect().Size);
        }
        else if (m_target.GetComponent<Collider>() is { } collider)
        {
            Rect bounds = collider.Bounds;
            position = new Vector3(bounds.Center + m_offset, m_target.Position.Z);
            Resize(own, bounds.Size);
        }
        else
        {
            hasSize = false;
        }
        if (m_targetCamera.IsAlive() && canvas?.DrawingCamera is { } camera && camera != m_targetCamera)
            position = camera.ScreenToWorld(m_targetCamera.WorldToScreen(position)) with { Z = position.Z };
        own.Position = position;
        // Add the margins only if the size was set above: otherwise they would add up with each call.
        if (hasSize)
        {
            own.OffsetMin -= new Vector2(m_leftMargin, m_botMargin);
            own.OffsetMax += new Vector2(m_rightMargin, m_topMargin);
        }
        (ownPlace, ownSize) = (own.WorldMatrix, own.Size);
    }

    /// <summary>Makes the rectangle as large on the screen as an object of this size in the world.</summary>
    private void Resize(RectTransform own, Vector2 worldSize)
    {
        // Convert the size if the two cameras are zoomed differently.
        if (m_targetCamera.IsAlive() && canvas?.DrawingCamera is { } camera)
            worldSize *= camera.Size / m_targetCamera.Size;
        own.SetWorldSizeWithCurrentAnchors(worldSize.X, worldSize.Y, canvas, m_targetCamera);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetDirty();
    }
}
