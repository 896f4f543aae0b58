using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Fits the camera to the shape of the window. The layout is designed for <see cref="Canvas.ReferenceSize"/>: in a narrower window, the
/// camera zooms out, so that the full width stays visible, and in a wider one it can zoom in. The camera's object is scaled with
/// the visible area, so that its child objects at the edges of the screen stay there.
/// </summary>
public class CameraFitWidth : WindowFit
{
    /// <summary>
    /// Whether the camera moves when it zooms, so that the lower edge of the safe area always shows the same part of the world. Zooming out
    /// then only shows more at the top.
    /// </summary>
    public bool keepsFoot;

    /// <summary>Largest zoom factor in a wide window; 1 never zooms in.</summary>
    public float nearest = 1;

    private Camera? view;
    private float designedSize, designedHeight;

    protected override void Activated()
    {
        view = GetComponent<Camera>();
        if (designedSize == 0)
            (designedSize, designedHeight) = (view!.Size, Transform.LocalPosition.Y);
        UISafeArea.onSafeAreaForceUpdate += FitAgain;
        base.Activated();
    }

    protected override void Deactivated() => UISafeArea.onSafeAreaForceUpdate -= FitAgain;

    protected override void Fit()
    {
        float back = 1 / Math.Min(AspectRatioScale.GetScale(AspectRatioScale.ScaleMode.ExpandAndShrink, Canvas.ReferenceSize), nearest);
        view!.Size = designedSize * back;
        Transform.LocalScale = new Vector3(back, back, 1);
        if (keepsFoot)
            Transform.LocalPosition = Transform.LocalPosition with
            {
                Y = designedHeight + designedSize * (back - 1)
                - UISafeArea.Covered.bottom * 2 * view.Size / Camera.ScreenSize.Y
            };
    }
}
