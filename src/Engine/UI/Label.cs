using System.Numerics;
using System.Text;

namespace Lantern;

public enum TextAnchor { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>Text in a rectangle. It is laid out again only when the text, its look or the rectangle changes.</summary>
public class Label : Graphic
{
    /// <summary>
    /// The number of frames for which a label's scale must stay the same before its glyphs are rasterised at that scale. Rasterising
    /// them in each frame of an animation would be slow.
    /// </summary>
    private const int FramesToRest = 3;

    [Configured] private string text = "";
    [Configured] private TextStyle? style;
    [Configured] private float fontSize;
    [Configured] private TextAnchor align = TextAnchor.Center;
    [Configured] private bool wrap;
    [Configured] private bool autoSize;
    [Configured] private float minSize = 14f;
    [Configured] private bool richText = true;

    /// <summary>
    /// Whether a text that is too long even at its smallest size is cut off and ends in "...". Used for names that players typed.
    /// </summary>
    [Configured] private bool endsInDots;

    private readonly TextLayout layout = new();
    private char[] letters = [];
    private int letterCount = -1;
    private bool isStale = true;
    private Vector2 setFor;
    private float setScale, seenScale;

    /// <summary>The frame in which the label was first seen at its present scale.</summary>
    private long scaledAt;

    public string Text
    {
        get
        {
            if (letterCount >= 0)
                (text, letterCount) = (new string(Letters), -1);
            return text;
        }
        set
        {
            if (Letters.SequenceEqual(value))
                return;
            (text, letterCount) = (value ?? "", -1);
            isStale = true;
            Layouts.Mark(Rect);
        }
    }

    /// <summary>Sets the text without creating a string, for numbers that change all the time.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (Letters.SequenceEqual(value))
            return;
        if (letters.Length < value.Length)
            letters = new char[Math.Max(16, value.Length * 2)];
        value.CopyTo(letters);
        letterCount = value.Length;
        isStale = true;
        Layouts.Mark(Rect);
    }

    private ReadOnlySpan<char> Letters => letterCount >= 0 ? letters.AsSpan(0, letterCount) : text;

    public TextStyle? Style
    {
        get => style;
        set
        {
            style = value;
            isStale = true;
        }
    }

    /// <summary>The font to try first for characters that the style's font lacks; null to use only that font's own fallbacks.</summary>
    public FontAsset? Font
    {
        get => layout.Writer;
        set
        {
            layout.Writer = value;
            isStale = true;
        }
    }

    /// <summary>Whether the style's font, or one of its fallbacks, can show the character.</summary>
    public bool CanWrite(Rune character) => Assets.Load<FontAsset>(StyleOrPlain.FontName)!.CanWrite(character);

    /// <summary>The font size; 0 takes the style's.</summary>
    public float FontSize
    {
        get => fontSize > 0 ? fontSize : style?.Size ?? 30;
        set
        {
            fontSize = value;
            isStale = true;
        }
    }

    public TextAnchor Align
    {
        get => align;
        set
        {
            align = value;
            isStale = true;
        }
    }

    /// <summary>Whether tags in the text are parsed. Off for text typed by players, such as names.</summary>
    public bool RichText
    {
        get => richText;
        set
        {
            richText = value;
            isStale = true;
        }
    }

    /// <summary>How many characters are shown, for text that appears letter by letter.</summary>
    [RuntimeOnly] public int VisibleCharacters = int.MaxValue;

    public int CharacterCount
    {
        get
        {
            Refresh();
            return layout.CharacterCount;
        }
    }

    public char CharacterAt(int index)
    {
        Refresh();
        return layout.CharacterAt(index);
    }

    /// <summary>Returns the size that the text needs, within a width if one is given.</summary>
    public Vector2 PreferredSize(float maxWidth = 0)
    {
        layout.Set(Letters, StyleOrPlain, FontSize, maxWidth > 0 ? maxWidth : wrap ? Rect.Size.X : 0, PixelsPerUnit, richText);
        isStale = true;
        return layout.Size;
    }

    /// <summary>The font size after the text was made to fit.</summary>
    public float ShownSize { get; private set; }

    public bool TearsWord => layout.TearsWord;

    /// <summary>
    /// The area that the text takes up, in the object's own units. It lies within the rectangle unless the text is too large.
    /// </summary>
    public Rect TextArea
    {
        get
        {
            Refresh();
            Vector2 origin = Origin(), taken = layout.Size;
            return new Rect(origin.X - taken.X * ((int)align % 3) / 2, origin.Y - taken.Y, taken.X, taken.Y);
        }
    }

    /// <summary>Returns the x position of a caret in front of the character at this index, in the object's own units.</summary>
    public float XBefore(int index)
    {
        float left = TextArea.Min.X;
        layout.Set(Letters[..index], StyleOrPlain, ShownSize > 0 ? ShownSize : FontSize, 0, PixelsPerUnit, richText);
        isStale = true;
        return left + layout.Size.X;
    }

    public string? LinkAt(Vector3 world)
    {
        Refresh();
        Vector3 local = Transform.InverseTransformPoint(world);
        return layout.LinkAt(new Vector2(local.X, local.Y) - Origin());
    }

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (Letters.Length == 0)
            return;
        Refresh();
        Vector2 origin = Origin();
        Matrix3x2 m = Transform.WorldMatrix;
        m.Translation = Vector2.Transform(origin, m);
        layout.Draw(batch, m, Color, alpha * Fade, VisibleCharacters);
    }

    protected internal override void Activated()
    {
        base.Activated();
        isStale = true;
    }

    private static readonly TextStyle plain = new() { Fill = Color.White };

    private TextStyle StyleOrPlain => style ?? plain;

    private float PixelsPerUnit => PixelsPerUnitOf(Transform);

    /// <summary>
    /// Returns the scale at which the camera of the label's canvas draws an object. The interface's camera and the world's show different
    /// heights in windows that aren't as upright as the design.
    /// </summary>
    private float PixelsPerUnitOf(Transform transform)
    {
        Matrix3x2 m = transform.WorldMatrix;
        float world = MathF.Sqrt(m.M21 * m.M21 + m.M22 * m.M22);
        Camera? camera = RootCanvas is { Mode: CanvasMode.Screen } canvas ? canvas.DrawingCamera : Camera.Main;
        return camera == null ? world : world * camera.PixelSize.Y / camera.WorldSize.Y;
    }

    private void Refresh()
    {
        Vector2 size = Rect.Size;
        bool isScaleFar = FollowScale();
        if (!isStale && size == setFor && !isScaleFar)
            return;
        (isStale, setFor) = (false, size);
        layout.Align = (TextAlign)((int)align % 3);
        float fitted = FontSize;
        layout.Set(Letters, StyleOrPlain, fitted, wrap ? size.X : 0, setScale, richText);
        while (autoSize && fitted > minSize && (layout.Size.X > size.X + 0.5f || layout.Size.Y > size.Y + 0.5f || layout.TearsWord))
        {
            fitted = Math.Max(minSize, fitted * Math.Clamp(size.X / Math.Max(1, layout.Size.X), 0.8f, 0.96f));
            layout.Set(Letters, StyleOrPlain, fitted, wrap ? size.X : 0, setScale, richText);
        }
        if (endsInDots && layout.Size.X > size.X + 0.5f)
            Shorten(size.X, fitted);
        ShownSize = fitted;
    }

    /// <summary>
    /// Chooses the scale at which glyphs are drawn, and returns whether it has changed. Drawing glyphs at a new size takes time, so a label
    /// whose scale is being animated keeps its present glyphs until the scale rests.
    /// </summary>
    private bool FollowScale()
    {
        float scale = PixelsPerUnit;
        if (scale != seenScale)
            (seenScale, scaledAt) = (scale, Clock.FrameCount);
        bool rests = Clock.FrameCount - scaledAt >= FramesToRest;
        // While the scale changes, keep any present glyphs, unless they would be enlarged by more than 25% and look blurred.
        if (rests ? scale == setScale : setScale > 0 && scale <= setScale * 1.25f)
            return false;
        // Most animations end at the canvas's own scale. Glyphs drawn for it in advance needn't be drawn again at the end.
        setScale = rests || GetComponentInParent<Canvas>() is not { } canvas ? scale
            : Math.Max(scale, PixelsPerUnitOf(canvas.Transform));
        return true;
    }

    private void Shorten(float width, float fontSize)
    {
        string whole = Letters.ToString();
        for (int length = whole.Length - 1; length > 0 && layout.Size.X > width + 0.5f; length--)
            if (!char.IsLowSurrogate(whole[length]))
                layout.Set(whole[..length].TrimEnd() + "...", StyleOrPlain, fontSize, 0, setScale, richText);
    }

    private Vector2 Origin()
    {
        Rect r = Rect.Rect;
        float x = ((int)align % 3) switch { 0 => r.X, 1 => r.Center.X, _ => r.XMax };
        float y = ((int)align / 3) switch { 0 => r.YMax, 1 => r.Center.Y + layout.Size.Y / 2, _ => r.Y + layout.Size.Y };
        return new Vector2(x, y);
    }
}
