using System.Text;
using Lantern;
using Tolvane;
using Tolvane.AssetBundle;

namespace Merrowdale.ContentBuild.Art;

/// <summary>
/// Writes the packs in three sizes: ".hd" as drawn, ".sd" at half the width and height for small screens and little memory, and one ".ld"
/// pack at an eighth, whose pages stand in for those that are still loading. Sprites have the same coordinates in all three.
/// </summary>
internal sealed class PackStep(string folder, PackPlan plan)
{
    private const int PageSize = 4096, PageHeight = 1152;

    /// <summary>How often the width and height of a page are halved for ".sd" and ".ld".</summary>
    private const int Standard = 1, Low = 3;

    private sealed record Sheet(string Name, int Height, int SmallWidth, int SmallHeight, byte[] SmallPixels);

    private sealed record Entry(string Name, int Page, float[] Measures);

    internal void Write(IReadOnlyDictionary<string, Picture> pictures, Func<Picture, Raster> rasterOf)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        var written = new (Sheet[] Pages, Entry[] Pictures)[plan.Packs.Count];
        Parallel.For(0, written.Length,
            i => written[i] = WritePack(plan.Packs[i], [.. pictures.Where(p => plan.PackOf(p.Key) == plan.Packs[i])], rasterOf));
        var small = new PackWriter();
        int first = 0;
        foreach ((Sheet[] pages, Entry[] entries) in written)
        {
            foreach (Sheet page in pages)
                small.AddPage(page.Name, PageSize, page.Height, page.SmallWidth, page.SmallHeight, page.SmallPixels);
            foreach (Entry entry in entries)
                small.AddPicture(entry.Name, first + entry.Page, entry.Measures);
            first += pages.Length;
        }
        small.Save(Path.Combine(folder, TolAssetBundle.LOWRES_BUNDLE_FILE_NAME));
        File.WriteAllText(Path.Combine(folder, TolFileManifest.ShippedPacks), SerializerUtil.Serialize(Manifest(), isPretty: true));
    }

    private (Sheet[] Pages, Entry[] Pictures) WritePack(PackPlan.Pack pack, KeyValuePair<string, Picture>[] pictures,
        Func<Picture, Raster> rasterOf)
    {
        // Several names may show the same picture, which is packed once.
        (string Key, Raster Raster, int Group)[] distinct = [.. pictures.DistinctBy(static p => p.Value.Key)
            .Select(p => (p.Value.Key, rasterOf(p.Value), plan.GroupOf(p.Key)))];
        var packer = new AtlasPacker(PageSize, PageHeight);
        AtlasPacker.Place[] places = packer.Pack([.. distinct.Select(static d => (d.Raster, d.Group))], plan.FirstLaterGroupOf(pack));
        Dictionary<string, int> numbers = Enumerable.Range(0, distinct.Length).ToDictionary(i => distinct[i].Key);
        // Hash of the layout, for the page names. While a page loads, the game draws the low-resolution page of the same name; the hash
        // ensures that both have the same layout.
        string layout = MD5Util.CalculateMD5(Encoding.UTF8.GetBytes(string.Join(' ', places)))[..8];

        PackWriter high = new(), standard = new();
        var sheets = new Sheet[packer.PageCount];
        for (int i = 0; i < sheets.Length; i++)
        {
            (int height, byte[] pixels) = packer.Page(i);
            (int Width, int Height, byte[] Pixels)[] smaller = [.. Mipmaps.Of(pixels, PageSize, height).Take(Low)];
            (int Width, int Height, byte[] Pixels) half = smaller[Standard - 1], low = smaller[Low - 1];
            string name = $"{pack.Name}{i}-{layout}";
            high.AddPage(name, PageSize, height, PageSize, height, pixels, i < packer.EarlyPageCount);
            standard.AddPage(name, PageSize, height, half.Width, half.Height, half.Pixels, i < packer.EarlyPageCount);
            sheets[i] = new Sheet(name, height, low.Width, low.Height, low.Pixels);
        }
        var entries = new Entry[pictures.Length];
        for (int i = 0; i < pictures.Length; i++)
        {
            (string name, Picture picture) = pictures[i];
            int number = numbers[picture.Key], page = places[number].Page;
            float[] measures = Measure(picture, distinct[number].Raster, places[number]);
            high.AddPicture(name, page, measures);
            standard.AddPicture(name + "_sd", page, measures);
            entries[i] = new Entry(TolAssetBundle.GetLowResAssetName(pack.Name + ".hd", name)!, page, measures);
        }
        high.Save(Path.Combine(folder, pack.Name + ".hd"));
        standard.Save(Path.Combine(folder, pack.Name + ".sd"));
        return (sheets, entries);
    }

    /// <summary>
    /// Returns the numbers that describe a sprite: its rectangle on the page, its rectangle around the pivot (units, y up), canvas size,
    /// pivot, borders.
    /// </summary>
    private static float[] Measure(Picture picture, Raster raster, AtlasPacker.Place place)
    {
        float scale = picture.Scale;
        float pivotX = picture.Pivot.X - picture.Canvas.Left, pivotY = picture.Pivot.Y - picture.Canvas.Top;
        float x = raster.Left / scale - pivotX, y = pivotY - (raster.Top + raster.Height) / scale;
        float[] slice = picture.Slice.Length == 4 ? picture.Slice : [0, 0, 0, 0];
        return
        [
            place.X, place.Y, raster.Width, raster.Height, x, y, raster.Width / scale, raster.Height / scale,
            picture.Canvas.Width, picture.Canvas.Height, pivotX / picture.Canvas.Width, 1 - pivotY / picture.Canvas.Height, .. slice,
        ];
    }

    /// <summary>Creates the manifest of these packs. A backend sends it to clients, and the game has its own copy.</summary>
    private TolFileManifest Manifest()
    {
        var manifest = new TolFileManifest
        {
            initialRequiredPatterns =
        [
            .. plan.Packs.Where(static p => p.IsFirst).Select(Pattern), "^lowres/"
        ]
        };
        foreach (IGrouping<int, PackPlan.Pack> later in plan.Packs.Where(static p => !p.IsFirst).GroupBy(static p => p.FromGarden))
            manifest.initialBlackListPatternsByPrestigeLvl[later.Key] = [.. later.Select(Pattern)];
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            string name = Path.GetRelativePath(folder, file).Replace('\\', '/');
            using FileStream stream = File.OpenRead(file);
            manifest.assetBundleCrcs[name] = PicturePack.CrcOf(stream);
            manifest.assetBundleChecksum[name] = FileUtil.GetFileCheckSum(file);
            manifest.fileLength[name] = (int)(stream.Length / 1024);
        }
        return manifest;

        static string Pattern(PackPlan.Pack pack) => $"^{pack.Name}\\.";
    }
}
