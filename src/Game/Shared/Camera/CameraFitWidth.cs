using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Steps back in a window that is slimmer than the design, so that the whole width stays in the picture, and nearer in a wider
/// one. Marks below the camera that stand for the screen's edges move with them.
/// </summary>
public class CameraFitWidth : WindowFit
{
    /// <summary>The lower edge of the picture stays where it is, above what covers the screen's, and more of the sky is seen.</summary>
    public bool keepsFoot;

    /// <summary>So much nearer it may come as long as the whole width stays in the picture.</summary>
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
