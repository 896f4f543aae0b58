using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A style, on a badge of its colour.</summary>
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
