using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Scales a thing with the size of a rectangle.</summary>
public class RectScaler : Component
{
    public RectTransform? rectTrans;
    public Transform? scaleTrans;

    [Configured] private float m_unitRectSize = 100;

    /// <summary>The size at which the thing has its own.</summary>
    public float unitRectSize { get => m_unitRectSize; set => m_unitRectSize = value; }

    public void UpdateScale()
    {
        if (rectTrans != null && scaleTrans != null && m_unitRectSize > 0)
            scaleTrans.LocalScale = new Vector3(rectTrans.Size / m_unitRectSize, scaleTrans.LocalScale.Z);
    }

    protected override void EachFrame() => UpdateScale();
}

/// <summary>Keeps the size that its object has outside of the canvas.</summary>
public class CanvasInverseScale : Component
{
    [Configured] private Canvas? m_canvas;

    private Action? follow;

    public Canvas? canvas { get => m_canvas; set => m_canvas = value; }

    public void OnCanvasRender()
    {
        if (m_canvas == null)
            return;
        Vector3 scale = m_canvas.Transform.LocalScale;
        Transform.LocalScale = new Vector3(Inverse(scale.X), Inverse(scale.Y), Inverse(scale.Z));
    }

    protected override void Activated() => FrameLoop.AddSystem(FramePhase.BeforeDraw, follow ??= OnCanvasRender);

    protected override void Deactivated() => FrameLoop.RemoveSystem(FramePhase.BeforeDraw, follow!);

    private static float Inverse(float scale) => scale == 0 ? 0 : 1 / scale;
}
