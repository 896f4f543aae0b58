using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Lantern;

/// <summary>The sprites that the content build packed: "art/sprites.txt" names them, "art/atlas*.png" hold them.</summary>
public static class SpriteAtlas
{
    /// <summary>The picture that stands for one that is not there.</summary>
    internal const string Missing = "missing";

    private static readonly Dictionary<string, Sprite> sprites = [];

    public static IEnumerable<string> Names => sprites.Keys;

    /// <summary>Reads the index and starts to decode the pages beside the rest of the start.</summary>
    public static void Open(string folder)
    {
        sprites.Clear();
        Add(folder);
        sprites[Missing] = MissingSprite();
        Assets.Register<Sprite>(sprites.GetValueOrDefault, static () => sprites[Missing], sprites.ContainsKey);
    }

    /// <summary>Brings further sprites; those of a name that is there already replace them for everybody who asks from now on.</summary>
    public static void Add(string folder)
    {
        Texture[] pages = [.. Enumerable.Range(0, int.MaxValue).Select(i => Path.Combine(folder, $"atlas{i}.png")).TakeWhile(File.Exists).Select(OpenPage)];
        foreach (ReadOnlySpan<char> line in File.ReadAllText(Path.Combine(folder, "sprites.txt")).AsSpan().EnumerateLines())
            if (line.Length > 0)
                Add(line, pages);
        Assets.ForgetAll();
    }

    private static void Add(ReadOnlySpan<char> line, Texture[] pages)
    {
        int end = line.IndexOf(' ');
        string name = line[..end].ToString();
        Span<float> v = stackalloc float[17];
        int at = 0;
        foreach (Range part in line[(end + 1)..].Split(' '))
            v[at++] = float.Parse(line[(end + 1)..][part], CultureInfo.InvariantCulture);
        Texture page = pages[(int)v[0]];
        var size = new Vector2(page.Width, page.Height);
        sprites[name] = new Sprite(name, page, new Vector2(v[1], v[2]) / size, new Vector2(v[1] + v[3], v[2] + v[4]) / size,
            new Rect(v[5], v[6], v[7], v[8]), new Vector2(v[9], v[10]), new Vector2(v[11], v[12]), new Insets(v[13], v[14], v[15], v[16]));
    }

    private static Texture OpenPage(string file)
    {
        SKCodec codec = SKCodec.Create(file);
        SKImageInfo info = new(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var texture = new Texture(Path.GetFileNameWithoutExtension(file), info.Width, info.Height);
        texture.Loading = Task.Run(() =>
        {
            using (codec)
            {
                var pixels = new byte[info.BytesSize];
                unsafe
                {
                    fixed (byte* to = pixels)
                        codec.GetPixels(info, (nint)to);
                }
                texture.Smaller = [.. Mipmaps.Of(pixels, info.Width, info.Height)];
                texture.Upload(0, 0, info.Width, info.Height, pixels);
            }
        });
        return texture;
    }

    /// <summary>A loud chequered square: nobody overlooks a picture that is not there.</summary>
    private static Sprite MissingSprite()
    {
        var pixels = new byte[16 * 16 * 4];
        for (int i = 0; i < 256; i++)
        {
            bool isOn = (i % 16 / 8 + i / 16 / 8) % 2 == 0;
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = isOn ? ((byte)255, (byte)0, (byte)200, (byte)255) : ((byte)40, (byte)0, (byte)40, (byte)255);
        }
        return new Sprite("missing", new Texture("missing", 16, 16, pixels, hasMipmaps: false), scale: 6);
    }
}
