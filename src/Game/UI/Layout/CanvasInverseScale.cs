using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Keeps its object at the same size, however the canvas is scaled.</summary>
public class CanvasInverseScale : Component
{
    public Canvas? canvas;

    public void OnCanvasRender()
    {
        if (canvas?.Transform.LocalScale is { } scale)
            Transform.LocalScale = new Vector3(Inverse(scale.X), Inverse(scale.Y), Inverse(scale.Z));
    }

    protected override void LateFrame() => OnCanvasRender();

    private static float Inverse(float scale) => scale == 0 ? 0 : 1 / scale;
}
