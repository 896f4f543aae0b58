using Lantern;

namespace Tolvane.UI;

/// <summary>Lets the camera beside it see as much as a canvas is scaled to.</summary>
public class CameraSizeByCanvasSize : Component
{
    public Canvas? canvas;
    public float refScaleFactor = 1, cameraSize = 5;

    public void UpdateCameraSize()
    {
        if (canvas != null)
            GetComponent<Camera>()?.Size = cameraSize * canvas.Transform.LocalScale.X / refScaleFactor;
    }

    protected override void FirstFrame() => UpdateCameraSize();
}
