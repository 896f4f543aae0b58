/*
 * Holds a canvas and a stack of layers, and paints them into a bitmap. Of makes a picture from one
 * drawing, and Compose makes one from a scene text, whose parts ReadLayer parses; both fill the
 * layers before they return, and nothing changes them afterwards. Key hashes the layers and the
 * canvas, so that Raster can name its cache files by it and PackStep can pack equal pictures once.
 * Draw paints the layers in list order, with the first at the back.
 */
using System.Globalization;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;
using Svg.Skia;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Something to rasterise: one drawing, or several composed into one. Equal pictures have equal keys.</summary>
public sealed class Picture
{
    /// <summary>The versions of the libraries that draw. Another version may draw the same picture differently.</summary>
    public static readonly string Libraries = string.Join(' ', new[] { typeof(SKCanvas), typeof(SKSvg) }
        .Select(static type => type.Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion));

    /// <summary>
    /// At is where the drawing's pivot lands, in the coordinates of the picture's canvas. Scaling
    /// and flipping leave that point in place.
    /// </summary>
    private readonly record struct Layer(Drawing Drawing, SKPoint At, float Scale, float Alpha, bool IsFlipped, SKBlendMode Blend);

    private readonly List<Layer> layers = [];

    private Picture(SKRect canvas, SKPoint pivot, float[] slice, float scale) =>
        (Canvas, Pivot, Slice, Scale) = (canvas, pivot, slice, scale);

    public SKRect Canvas { get; }

    /// <summary>
    /// In the same coordinates as Canvas, which need not begin at 0, 0; PackStep subtracts the
    /// canvas's corner to get the distance from the edge.
    /// </summary>
    public SKPoint Pivot { get; }

    /// <summary>
    /// Four borders, or empty. If it has entries, Raster keeps the whole canvas instead of trimming
    /// it.
    /// </summary>
    public float[] Slice { get; }

    /// <summary>
    /// Pixels per canvas unit: at 2, a canvas 100 units wide becomes 200 pixels wide.
    /// </summary>
    public float Scale { get; }

    /// <summary>
    /// Hashed anew at each read. The library versions are part of the text, so rasters cached under
    /// other versions are not found and the picture is drawn again.
    /// </summary>
    public string Key
    {
        get
        {
            var text = new StringBuilder($"3 {Libraries} {Canvas} {Pivot} {Scale}");
            foreach (Layer layer in layers)
                text.Append(layer.Drawing.Svg).Append($"{layer.At}{layer.Scale}{layer.Alpha}{layer.IsFlipped}{layer.Blend}");
            return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())))[..24];
        }
    }

    public static Picture Of(Drawing drawing, float scale)
    {
        // The drawing's own scale, if it is above zero, goes before the one passed in.
        var picture = new Picture(drawing.Canvas, drawing.Pivot, drawing.Slice, drawing.Scale > 0 ? drawing.Scale : scale);
        // A pivot placed at its own position cancels out in Draw. With a canvas that begins at 10
        // and a pivot at 50, the shifts are -10, +50 and 10 - 50, together 0.
        picture.layers.Add(new Layer(drawing, drawing.Pivot, 1, 1, false, SKBlendMode.SrcOver));
        return picture;
    }

    /// <summary>
    /// Reads a composition: "size W H [PIVOT_X PIVOT_Y]", "slots SLOT=MATERIAL ..." for all parts, then "s DRAWING X Y [s=SCALE] [a=ALPHA]
    /// [flip] [blend=mul|soft] [m.SLOT=MATERIAL]" for each part, back to front. X and Y are the position of the part's pivot.
    /// </summary>
    public static Picture Compose(string scene, float scale, IReadOnlyDictionary<string, string> overrides,
        Func<string, IReadOnlyDictionary<string, string>, Drawing> read)
    {
        Picture? picture = null;
        var slots = new Dictionary<string, string>();
        foreach (string line in scene.Split('\n', StringSplitOptions.TrimEntries))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith('#'))
                continue;
            switch (words[0])
            {
                case "size":
                    // A pivot takes five words in all; with fewer, it stays at 0, 0.
                    picture = new Picture(SKRect.Create(Number(words[1]), Number(words[2])),
                        words.Length > 4 ? new SKPoint(Number(words[3]), Number(words[4])) : default, [], scale);
                    break;
                case "slots":
                    // Replaces the slots of an earlier line, and counts only for parts on the
                    // lines below.
                    slots = Drawing.Pairs(string.Join(' ', words[1..]));
                    break;
                case "s":
                    (picture ?? throw new FormatException("the size is missing")).layers.Add(ReadLayer(words, slots, overrides, read));
                    break;
                default:
                    throw new FormatException($"unknown word \"{words[0]}\"");
            }
        }
        return picture ?? throw new FormatException("the size is missing");
    }

    /// <summary>
    /// The caller owns the bitmap and disposes it. Its size is rounded up so that the last, partly
    /// covered pixels are kept: 33 units at a scale of 1.5 are 49.5, so 50 pixels.
    /// </summary>
    public SKBitmap Draw()
    {
        var bitmap = new SKBitmap(
            new SKImageInfo((int)MathF.Ceiling(Canvas.Width * Scale), (int)MathF.Ceiling(Canvas.Height * Scale), SKColorType.Rgba8888,
                SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        canvas.Translate(-Canvas.Left, -Canvas.Top);
        foreach (Layer layer in layers)
        {
            using var svg = new SKSvg();
            SKPicture drawn = svg.FromSvg(layer.Drawing.Svg) ?? throw new FormatException("the drawing can't be read");
            // The paint applies to the drawing as a whole, so overlapping shapes within it don't
            // show through each other when it is translucent. An alpha of 0.5 becomes 127.
            using var paint = new SKPaint { BlendMode = layer.Blend, Color = SKColors.White.WithAlpha((byte)(layer.Alpha * 255)) };
            canvas.Save();
            // These steps act on the drawing in reverse order: its pivot goes to the origin, it is
            // scaled and mirrored around that point, and then the pivot moves to At. In another
            // order, a flipped part would land elsewhere.
            canvas.Translate(layer.At.X, layer.At.Y);
            canvas.Scale(layer.IsFlipped ? -layer.Scale : layer.Scale, layer.Scale);
            // A drawn SVG begins at 0, 0, even if its canvas begins at other coordinates.
            canvas.Translate(layer.Drawing.Canvas.Left - layer.Drawing.Pivot.X, layer.Drawing.Canvas.Top - layer.Drawing.Pivot.Y);
            canvas.DrawPicture(drawn, paint);
            canvas.Restore();
        }
        return bitmap;
    }

    private static Layer ReadLayer(string[] words, Dictionary<string, string> slots, IReadOnlyDictionary<string, string> overrides,
        Func<string, IReadOnlyDictionary<string, string>, Drawing> read)
    {
        // A copy, so that the "m." words of one part don't reach the next.
        var materials = new Dictionary<string, string>(slots);
        (float scale, float alpha, bool isFlipped, SKBlendMode blend) = (1, 1, false, SKBlendMode.SrcOver);
        foreach (string word in words[4..])
        {
            string[] pair = word.Split('=');
            switch (pair[0])
            {
                case "s": scale = Number(pair[1]); break;
                case "a": alpha = Number(pair[1]); break;
                case "flip": isFlipped = true; break;
                case "blend": blend = pair[1] == "mul" ? SKBlendMode.Multiply : SKBlendMode.SoftLight; break;
                case var m when m.StartsWith("m.", StringComparison.Ordinal): materials[m[2..]] = pair[1]; break;
                default: throw new FormatException($"unknown word \"{word}\"");
            }
        }
        // Applied last, so an override wins over both the "slots" line and the part's own "m."
        // words.
        foreach ((string slot, string material) in overrides)
            materials[slot] = material;
        return new Layer(read(words[1], materials), new SKPoint(Number(words[2]), Number(words[3])), scale, alpha, isFlipped, blend);
    }

    private static float Number(string text) => Drawing.Number(text);
}
