namespace Lantern;

/// <summary>The look of one kind of text, such as titles, buttons or numbers. Sizes are in canvas units.</summary>
public sealed class TextStyle : EngineObject
{
    private static readonly Dictionary<string, TextStyle> named = [];

    public string FontName { get; init; } = "Fredoka-Bold";

    public float Size { get; init; } = 30;

    public Color Fill { get; init; } = Color.White;

    public Color Outline { get; init; } = Color.Clear;

    /// <summary>The width of the outline; 0 for none.</summary>
    public float OutlineWidth { get; init; }

    /// <summary>How far below the text its outline is drawn once more, as a drop shadow; 0 for none.</summary>
    public float Drop { get; init; }

    /// <summary>The height of a line, as a multiple of its largest font size.</summary>
    public float LineHeight { get; init; } = 1.2f;

    /// <summary>Extra room between letters, as a share of the size: small text with an outline needs some.</summary>
    public float Spacing { get; init; }

    /// <summary>Defines a style that templates can use by name.</summary>
    public static void Define(string name, TextStyle style)
    {
        style.Name = name;
        named[name] = style;
        Assets.Register<TextStyle>(named.GetValueOrDefault, exists: named.ContainsKey);
    }
}
