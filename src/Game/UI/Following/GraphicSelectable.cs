using Lantern;

namespace Tolvane.UI;

/// <summary>An invisible graphic that receives pointer input.</summary>
public class GraphicSelectable : Graphic
{
    public override void Draw(SpriteBatch batch, float alpha) { }
}
