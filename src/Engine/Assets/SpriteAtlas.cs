namespace Lantern;

/// <summary>All sprites by name, from every open pack.</summary>
public static class SpriteAtlas
{
    /// <summary>Name of the placeholder for sprites that don't exist.</summary>
    internal const string Missing = "missing";

    private static readonly Dictionary<string, Sprite> sprites = [];

    /// <summary>The packs by the first folder in their sprites' names.</summary>
    private static readonly Dictionary<string, PicturePack> packs = [];

    public static IEnumerable<string> Names => sprites.Keys.Where(static n => n != Missing);

    /// <summary>Empties the atlas, and registers it with <see cref="Assets"/> as the source of all sprites.</summary>
    public static void Open()
    {
        sprites.Clear();
        packs.Clear();
        sprites[Missing] = MissingSprite();
        Assets.Register<Sprite>(sprites.GetValueOrDefault, static () => sprites[Missing], sprites.ContainsKey);
    }

    /// <summary>
    /// Adds the sprites of a pack. They replace sprites of the same names from packs that were added before. In a pack of lower resolution,
    /// such as "ui.sd", names have a suffix, "ui/close_sd", which is removed here.
    /// </summary>
    public static void Add(PicturePack pack)
    {
        string ending = Path.GetExtension(pack.Name).Replace('.', '_');
        Dictionary<string, PicturePack>.AlternateLookup<ReadOnlySpan<char>> byFolder = packs.GetAlternateLookup<ReadOnlySpan<char>>();
        foreach ((string name, Sprite sprite) in pack.Sprites)
        {
            sprites[name.EndsWith(ending, StringComparison.Ordinal) ? name[..^ending.Length] : name] = sprite;
            // Several packs may contain sprites of the same folder: the one that is named after the folder takes precedence.
            ReadOnlySpan<char> folder = FolderOf(name);
            if (!byFolder.ContainsKey(folder) || pack.Name.AsSpan().StartsWith(folder))
                byFolder[folder] = pack;
        }
        Assets.Forget<Sprite>();
    }

    /// <summary>
    /// Returns the pack that contains the sprite. If there is no such sprite, returns the pack for the first folder in the path, or null.
    /// </summary>
    public static PicturePack? PackOf(string path) =>
        sprites.TryGetValue(path, out Sprite? sprite) && sprite.Texture.Pack is { } own ? own
            : packs.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(FolderOf(path), out PicturePack? pack) ? pack : null;

    private static ReadOnlySpan<char> FolderOf(string path) => path.AsSpan(0, Math.Max(0, path.IndexOf('/')));

    /// <summary>Creates a chequered square in a glaring colour, so that a missing sprite is noticed.</summary>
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
