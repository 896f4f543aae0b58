using Lantern;

namespace Tolvane.UI;

/// <summary>Takes the pointer without being seen.</summary>
public class GraphicSelectable : Graphic
{
    public override void Draw(SpriteBatch batch, float alpha) { }
}
