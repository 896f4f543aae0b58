using Lantern;

namespace Tolvane.UI;

/// <summary>Makes the camera on the same object see a fixed height in canvas units, whatever the scale of the canvas.</summary>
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
