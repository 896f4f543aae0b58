using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>As large on the screen as something in the world, and a little larger, however near the camera is.</summary>
public class WorldSized : Component
{
    public Vector2 margin;

    private Vector2 size;
    private float scale;

    public void Set(Vector2 worldSize)
    {
        (size, scale) = (worldSize, Transform.LossyScale.X);
        ((RectTransform)Transform).SetSize(size / scale + margin);
    }

    protected override void LateFrame()
    {
        if (Transform.LossyScale.X != scale)
            Set(size);
    }
}
