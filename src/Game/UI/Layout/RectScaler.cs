using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Scales an object in proportion to the width and height of a rectangle.</summary>
public class RectScaler : Component
{
    public RectTransform? rectTrans;
    public Transform? scaleTrans;

    /// <summary>The width and height of the rectangle at which the object has scale 1.</summary>
    public float unitRectSize = 100;

    public void UpdateScale()
    {
        if (rectTrans != null && scaleTrans != null && unitRectSize > 0)
            scaleTrans.LocalScale = new Vector3(rectTrans.Size / unitRectSize, scaleTrans.LocalScale.Z);
    }

    protected override void EachFrame() => UpdateScale();
}
