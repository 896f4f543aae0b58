using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Gives its rectangle the size of an object in the world, plus a margin, however the camera is zoomed.</summary>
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
