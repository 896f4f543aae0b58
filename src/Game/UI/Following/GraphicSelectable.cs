using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>An invisible graphic that receives pointer input.</summary>
public class GraphicSelectable : Graphic
{
    /// <summary>
    /// Whether the pointer only hits the hexagon that fills the rectangle, with one corner at the top and one at the bottom.
    /// </summary>
    public bool isHexagon;

    public override bool Contains(Vector3 world) => base.Contains(world) && (!isHexagon || IsInHexagon(world));

    public override void Draw(SpriteBatch batch, float alpha) { }

    private bool IsInHexagon(Vector3 world)
    {
        Rect area = Rect.Rect;
        Vector2 place = Transform.WithoutExtraScale(Transform.InverseTransformPoint(world)),
            fromMiddle = Vector2.Abs(place - area.Center) / area.Size;
        return fromMiddle.X / 2 + fromMiddle.Y <= 0.5f;
    }
}
