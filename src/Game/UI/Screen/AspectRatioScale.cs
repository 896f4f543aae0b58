using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>How much larger or smaller things become on a screen of another shape than the design's.</summary>
public static class AspectRatioScale
{
    public enum ScaleMode { None = 0, ExpandAndShrink = 1, Expand = 2, Shrink = 3 }

    public static readonly ScaleMode defaultScaleMode = ScaleMode.Shrink;
    public static readonly Vector2 defaultReferenceScreenSize = new(1536.75f, 2732);

    public static float GetScale() => GetScale(defaultScaleMode, defaultReferenceScreenSize);

    public static float GetScale(ScaleMode scaleMode) => GetScale(scaleMode, defaultReferenceScreenSize);

    public static float GetScale(Vector2 refScreenSize) => GetScale(defaultScaleMode, refScreenSize);

    public static float GetScale(ScaleMode scaleMode, Vector2 refScreenSize)
    {
        Vector2Int screen = Camera.ScreenSize;
        float ratio = refScreenSize.Y / refScreenSize.X / ((float)screen.Y / screen.X);
        return scaleMode switch
        {
            ScaleMode.Shrink => Math.Min(ratio, 1),
            ScaleMode.Expand => Math.Max(ratio, 1),
            ScaleMode.ExpandAndShrink => ratio,
            _ => 1,
        };
    }
}

/// <summary>Fits its object to the shape of the screen.</summary>
public class AspectRatioScaler : Component
{
    [Configured] private AspectRatioScale.ScaleMode m_ScaleMode = AspectRatioScale.ScaleMode.ExpandAndShrink;
    [Configured] private Vector2 m_RefScreenSize = AspectRatioScale.defaultReferenceScreenSize;

    public AspectRatioScale.ScaleMode scaleMode { get => m_ScaleMode; set { m_ScaleMode = value; UpdateScale(); } }

    public Vector2 refScreenSize { get => m_RefScreenSize; set { m_RefScreenSize = value; UpdateScale(); } }

    public void UpdateScale()
    {
        if (!IsActiveAndEnabled)
            return;
        float scale = AspectRatioScale.GetScale(m_ScaleMode, m_RefScreenSize);
        Transform.LocalScale = new Vector3(scale, scale, Transform.LocalScale.Z);
    }

    protected override void Activated() => UpdateScale();
}

/// <summary>Lets a camera see as much as a canvas covers.</summary>
public class CameraSizeByCanvasSize : Component
{
    public Canvas? canvas;
    public float refScaleFactor = 1, cameraSize = 5;

    public void UpdateCameraSize()
    {
        if (canvas.IsAlive() && GetComponent<Camera>() is { } camera)
            camera.Size = cameraSize * (canvas.Transform.LocalScale.X / refScaleFactor);
    }

    protected override void FirstFrame() => UpdateCameraSize();
}
