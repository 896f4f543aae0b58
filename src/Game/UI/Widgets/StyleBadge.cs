using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A badge with a text on a coloured background, used for styles.</summary>
public abstract class StyleBadge : Component
{
    public Label? tagText;
    public Graphic[] backGraphics = [];

    public void Show(string text, Color color)
    {
        tagText?.Text = text;
        foreach (Graphic back in backGraphics)
            back.Color = color;
    }
}
