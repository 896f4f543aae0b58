using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A badge that names a style, such as that of gear or of a house's decoration, on a coloured background.</summary>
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
