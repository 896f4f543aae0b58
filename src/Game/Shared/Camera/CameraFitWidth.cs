using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Steps back in a window that is slimmer than the design, so that the whole width stays in the picture. Marks below the
/// camera that stand for the screen's edges move with them.
/// </summary>
public class CameraFitWidth : Component
{
    private Camera? view;
    private float designedSize;
    private Vector2Int fitted;

    protected override void Activated()
    {
        view = GetComponent<Camera>();
        if (designedSize == 0)
            designedSize = view!.Size;
        Fit();
    }

    protected override void EachFrame()
    {
        if (Camera.ScreenSize != fitted)
            Fit();
    }

    private void Fit()
    {
        fitted = Camera.ScreenSize;
        if (fitted.X <= 0)
            return;
        float back = 1 / AspectRatioScale.GetScale(AspectRatioScale.ScaleMode.Shrink, Canvas.ReferenceSize);
        view!.Size = designedSize * back;
        Transform.LocalScale = new Vector3(back, back, 1);
    }
}
