namespace Lantern;

/// <summary>All pictures by name, whichever pack holds them.</summary>
public static class SpriteAtlas
{
    /// <summary>The picture that stands for one that is not there.</summary>
    internal const string Missing = "missing";

    private static readonly Dictionary<string, Sprite> sprites = [];

    /// <summary>By the first folder of their pictures' names.</summary>
    private static readonly Dictionary<string, PicturePack> packs = [];

    public static IEnumerable<string> Names => sprites.Keys.Where(static n => n != Missing);

    /// <summary>Begins anew, without any.</summary>
    public static void Open()
    {
        sprites.Clear();
        packs.Clear();
        sprites[Missing] = MissingSprite();
        Assets.Register<Sprite>(sprites.GetValueOrDefault, static () => sprites[Missing], sprites.ContainsKey);
    }

    /// <summary>
    /// Brings further sprites; those of a name that is there already replace them for everybody who asks from now on. In a pack of
    /// another size than the high one, such as "ui.sd", the names end in that size: "ui/close_sd".
    /// </summary>
    public static void Add(PicturePack pack)
    {
        string ending = Path.GetExtension(pack.Name).Replace('.', '_');
        Dictionary<string, PicturePack>.AlternateLookup<ReadOnlySpan<char>> byFolder = packs.GetAlternateLookup<ReadOnlySpan<char>>();
        foreach ((string name, Sprite sprite) in pack.Sprites)
        {
            sprites[name.EndsWith(ending, StringComparison.Ordinal) ? name[..^ending.Length] : name] = sprite;
            // Single pictures may lie elsewhere; the folder belongs to the pack of its name.
            ReadOnlySpan<char> folder = FolderOf(name);
            if (!byFolder.ContainsKey(folder) || pack.Name.AsSpan().StartsWith(folder))
                byFolder[folder] = pack;
        }
        Assets.Forget<Sprite>();
    }

    /// <summary>
    /// The pack that holds a picture, or the pictures of the folder that something else lies in; null when there is none.
    /// </summary>
    public static PicturePack? PackOf(string path) =>
        sprites.TryGetValue(path, out Sprite? sprite) && sprite.Texture.Pack is { } own ? own
            : packs.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(FolderOf(path), out PicturePack? pack) ? pack : null;

    private static ReadOnlySpan<char> FolderOf(string path) => path.AsSpan(0, Math.Max(0, path.IndexOf('/')));

    /// <summary>A loud chequered square: nobody overlooks a picture that is not there.</summary>
    private static Sprite MissingSprite()
    {
        var pixels = new byte[16 * 16 * 4];
        for (int i = 0; i < 256; i++)
        {
            bool isOn = (i % 16 / 8 + i / 16 / 8) % 2 == 0;
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = isOn
                ? ((byte)255, (byte)0, (byte)200, (byte)255)
                : ((byte)40, (byte)0, (byte)40, (byte)255);
        }
        return new Sprite("missing", new Texture("missing", 16, 16, pixels, hasMipmaps: false), scale: 6);
    }
}
