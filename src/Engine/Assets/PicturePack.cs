using System.Buffers.Binary;
using System.Globalization;
using System.IO.Hashing;
using System.Numerics;
using System.Text;

namespace Lantern;

/// <summary>
/// An open pack of sprites on atlas pages. The file begins with the length of its index (four bytes) and the index, a line for each page
/// and then one for each sprite; the pages follow. A page is loaded by <see cref="Fetch"/>, or at the latest when something on it is drawn.
/// It can be unloaded again; its sprites stay valid.
/// </summary>
public sealed class PicturePack : EngineObject
{
    /// <summary>
    /// The first character of a page's line in the index. The line contains the page's name; its width and height at full resolution, to
    /// which sprite positions refer; its width and height in this pack; its offset from the end of the index and its length, in bytes; and
    /// 0 if the page is loaded only when something on it is drawn.
    /// </summary>
    public const char PageMark = '@';

    private const int LongestIndex = 16 << 20;

    private readonly string index;
    private readonly List<Texture> pages = [];
    private readonly List<Vector2> sizes = [];
    private Dictionary<string, Sprite>? sprites;

    private PicturePack(string name, string file, string index) => (Name, File, this.index) = (name, file, index);

    public string File { get; }

    /// <summary>All sprites of the pack by name.</summary>
    public IReadOnlyDictionary<string, Sprite> Sprites => sprites ??= ReadSprites();

    public IReadOnlyList<Texture> Pages => pages;

    /// <summary>
    /// Whether all pages that <see cref="Fetch"/> loads are ready. The others may still be missing, since they are loaded only when
    /// something on them is drawn.
    /// </summary>
    public bool IsReady => pages.TrueForAll(static p => p.IsReady || !p.IsEarly);

    public bool IsInMemory => pages.Exists(static p => p.IsReady);

    /// <summary>Time at which a sprite of the pack was last drawn, in seconds of <see cref="Clock.UnscaledTime"/>.</summary>
    public double LastDrawn => pages.Max(static p => p.LastDrawn);

    /// <summary>
    /// Opens a pack; returns null if the file isn't a pack or its checksum differs. A <paramref name="crc"/> of 0 skips the comparison.
    /// </summary>
    public static PicturePack? LoadFromFile(string file, string name, uint crc = 0)
    {
        try
        {
            using FileStream stream = System.IO.File.OpenRead(file);
            if (crc != 0 && CrcOf(stream) != crc)
                return null;
            Span<byte> start = stackalloc byte[4];
            stream.ReadExactly(start);
            int length = BinaryPrimitives.ReadInt32LittleEndian(start);
            if (length is <= 0 or > LongestIndex)
                return null;
            var index = new byte[length];
            stream.ReadExactly(index);
            var pack = new PicturePack(name, file, Encoding.UTF8.GetString(index));
            pack.ReadPages(4 + length);
            return pack;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    public static uint CrcOf(Stream stream)
    {
        var crc = new Crc32();
        crc.Append(stream);
        stream.Position = 0;
        return crc.GetCurrentHashAsUInt32();
    }

    /// <summary>Starts to load the pages in the background, except pages that are loaded only when drawn.</summary>
    public void Fetch()
    {
        foreach (Texture page in pages)
            if (page.IsEarly)
                page.Fetch();
    }

    /// <summary>Unloads all pages. A page that is drawn again is loaded again.</summary>
    public void Unload() => pages.ForEach(static p => p.Unload());

    /// <summary>Returns a page as it is stored in the pack: as an ordinary image file.</summary>
    public static byte[] ReadPage(Texture page) => page.Source!.ReadPacked();

    /// <summary>Unloads the pages that haven't been drawn for this many seconds.</summary>
    public void UnloadHidden(double seconds)
    {
        foreach (Texture page in pages)
            if (page.IsReady && Clock.UnscaledTime - page.LastDrawn > seconds)
                page.Unload();
    }

    /// <summary>
    /// Sets a pack of lower resolution as a stand-in: while a page of this pack is loading, the stand-in's page of the same name is drawn.
    /// </summary>
    public void StandInWith(PicturePack small)
    {
        foreach (Texture page in pages)
            page.StandIn = small.pages.Find(p => p.Name == page.Name);
    }

    private void ReadPages(int firstPage)
    {
        foreach (ReadOnlySpan<char> line in index.AsSpan().EnumerateLines())
        {
            if (line.IsEmpty || line[0] != PageMark)
                return;
            string[] words = line.ToString().Split(' ');
            int[] v = [.. words.Skip(2).Select(static w => int.Parse(w, CultureInfo.InvariantCulture))];
            sizes.Add(new Vector2(v[0], v[1]));
            pages.Add(new Texture(words[1], v[2], v[3])
            {
                Pack = this,
                IsEarly = v.Length < 7 || v[6] != 0,
                Source = new PageFile(File, firstPage + v[4], v[5])
            });
        }
    }

    /// <summary>
    /// Reads the index's line for each sprite: name, page number, rectangle on the page, and the values of <see cref="Sprite.Area"/>,
    /// <see cref="Sprite.Size"/>, <see cref="Sprite.Pivot"/> and <see cref="Sprite.Border"/>.
    /// </summary>
    private Dictionary<string, Sprite> ReadSprites()
    {
        var read = new Dictionary<string, Sprite>();
        Span<float> v = stackalloc float[17];
        foreach (ReadOnlySpan<char> line in index.AsSpan().EnumerateLines())
        {
            if (line.IsEmpty || line[0] == PageMark)
                continue;
            int end = line.IndexOf(' '), at = 0;
            string name = line[..end].ToString();
            foreach (Range part in line[(end + 1)..].Split(' '))
                v[at++] = float.Parse(line[(end + 1)..][part], CultureInfo.InvariantCulture);
            int page = (int)v[0];
            read[name] = new Sprite(name, pages[page], new Vector2(v[1], v[2]) / sizes[page],
                new Vector2(v[1] + v[3], v[2] + v[4]) / sizes[page],
                new Rect(v[5], v[6], v[7], v[8]), new Vector2(v[9], v[10]), new Vector2(v[11], v[12]),
                new Insets(v[13], v[14], v[15], v[16]));
        }
        return read;
    }
}
