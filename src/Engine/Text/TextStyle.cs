namespace Lantern;

/// <summary>How a kind of text looks everywhere: a title, a button, a number. Sizes are canvas units.</summary>
public sealed class TextStyle : EngineObject
{
    private static readonly Dictionary<string, TextStyle> named = [];

    public string FontName { get; init; } = "Fredoka-Bold";

    public float Size { get; init; } = 30;

    public Color Fill { get; init; } = Color.White;

    public Color Outline { get; init; } = Color.Clear;

    /// <summary>0 draws no outline.</summary>
    public float OutlineWidth { get; init; }

    /// <summary>How far below the text its outline is drawn once more.</summary>
    public float Drop { get; init; }

    /// <summary>From one line to the next, as a part of the size.</summary>
    public float LineHeight { get; init; } = 1.2f;

    /// <summary>Room between letters, as a part of the size: outlines need some where the text is small.</summary>
    public float Spacing { get; init; }

    /// <summary>The game's styles by name, for templates.</summary>
    public static void Define(string name, TextStyle style)
    {
        style.Name = name;
        named[name] = style;
        Assets.Register<TextStyle>(named.GetValueOrDefault, exists: named.ContainsKey);
    }
}
