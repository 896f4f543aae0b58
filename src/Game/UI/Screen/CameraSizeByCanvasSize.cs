using Lantern;

namespace Tolvane.UI;

/// <summary>Multiplies the visible height of the camera on the same object by the scale of a canvas.</summary>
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
