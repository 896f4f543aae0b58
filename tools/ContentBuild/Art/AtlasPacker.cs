using System.Runtime.InteropServices;

namespace Merrowdale.ContentBuild.Art;

/// <summary>
/// Packs rasters into atlas pages, group by group, the tallest first. A page is loaded as a whole, so pages are small and hold what is
/// shown together. The gap between rasters keeps them apart in mipmaps.
/// </summary>
public sealed class AtlasPacker(int pageSize, int pageHeight)
{
    private const int Gap = 8;

    /// <summary>
    /// How many pixels of the gap repeat a solid edge. The rest stays transparent, or mipmaps would show the edges of neighbours.
    /// </summary>
    private const int EdgeRepeat = 2;

    public readonly record struct Place(int Page, int X, int Y);

    private sealed class PagePixels(int width, int height)
    {
        internal readonly byte[] Pixels = new byte[width * height * 4];

        /// <summary>The skyline: from each X to the next, the page is in use down to Y.</summary>
        private readonly List<(int X, int Y)> edge = [(Gap, Gap)];

        internal int Bottom => edge.Max(static e => e.Y);

        /// <summary>Finds the highest free place for a raster and reserves it; null if the page has none.</summary>
        internal (int X, int Y)? Take(Raster raster)
        {
            int best = -1, bestY = int.MaxValue, right = raster.Width + Gap;
            for (int i = 0; i < edge.Count && edge[i].X + right <= width; i++)
            {
                int y = edge.Skip(i).TakeWhile(e => e.X < edge[i].X + right).Max(static e => e.Y);
                if (y < bestY && y + raster.Height + Gap <= height)
                    (best, bestY) = (i, y);
            }
            if (best < 0)
                return null;
            int x = edge[best].X, end = best;
            while (end < edge.Count && edge[end].X < x + right)
                end++;
            // The raster may cover only the left part of its last skyline step. The rest of that step keeps its height.
            (int X, int Y) rest = (x + right, edge[end - 1].Y);
            edge.RemoveRange(best, end - best);
            if (rest.X < (best < edge.Count ? edge[best].X : width))
                edge.Insert(best, rest);
            edge.Insert(best, (x, bestY + raster.Height + Gap));
            return (x, bestY);
        }
    }

    private readonly List<PagePixels> pages = [];

    public int PageCount => pages.Count;

    /// <summary>
    /// Number of pages that are loaded together with their pack. The pages after these are loaded when they are first drawn.
    /// </summary>
    public int EarlyPageCount { get; private set; }

    public Place[] Pack(IReadOnlyList<(Raster Raster, int Group)> rasters, int firstLaterGroup = int.MaxValue)
    {
        var places = new Place[rasters.Count];
        foreach (IGrouping<int, int> group in Enumerable.Range(0, rasters.Count).GroupBy(i => rasters[i].Group).OrderBy(static g => g.Key))
        {
            int firstPage = Math.Max(group.Key < firstLaterGroup ? 0 : EarlyPageCount, pages.Count - 2);
            foreach (int i in group.OrderByDescending(i => rasters[i].Raster.Height).ThenByDescending(i => rasters[i].Raster.Width)
                .ThenBy(static i => i))
                places[i] = Put(rasters[i].Raster, firstPage);
            if (group.Key < firstLaterGroup)
                EarlyPageCount = pages.Count;
        }
        return places;
    }

    /// <summary>The height and pixels of a page, cut off below its lowest raster. The height is a multiple of 128.</summary>
    public (int Height, byte[] Pixels) Page(int number)
    {
        int height = RoundUp(pages[number].Bottom);
        return (height, pages[number].Pixels[..(height * pageSize * 4)]);
    }

    private static int RoundUp(int height) => (height + 127) / 128 * 128;

    private Place Put(Raster raster, int firstPage)
    {
        for (int i = firstPage; ; i++)
        {
            // A raster that is taller than a page gets a page of its own height.
            if (i == pages.Count)
                pages.Add(new PagePixels(pageSize, Math.Max(pageHeight, RoundUp(raster.Height + 2 * Gap))));
            PagePixels page = pages[i];
            if (page.Take(raster) is not var (x, top))
                continue;
            var place = new Place(i, x, top);
            for (int y = 0; y < raster.Height; y++)
                raster.Pixels.AsSpan(y * raster.Width * 4, raster.Width * 4)
                    .CopyTo(page.Pixels.AsSpan(((place.Y + y) * pageSize + place.X) * 4));
            ExtendEdges(page, place, raster.Width, raster.Height);
            return place;
        }
    }

    /// <summary>
    /// Repeats solid edge pixels into the gap. Texture filtering mixes neighbouring pixels; without this, walls that stand edge to edge
    /// would show a thin line between them.
    /// </summary>
    private void ExtendEdges(PagePixels page, Place place, int width, int height)
    {
        Span<uint> pixels = MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan());
        for (int y = place.Y; y < place.Y + height; y++)
        {
            int left = y * pageSize + place.X, right = left + width - 1;
            for (int i = 1; i <= EdgeRepeat; i++)
                (pixels[left - i], pixels[right + i]) = (IfSolid(pixels[left]), IfSolid(pixels[right]));
        }
        for (int x = place.X - EdgeRepeat; x < place.X + width + EdgeRepeat; x++)
        {
            int top = place.Y * pageSize + x, bottom = top + (height - 1) * pageSize;
            for (int i = 1; i <= EdgeRepeat; i++)
                (pixels[top - i * pageSize], pixels[bottom + i * pageSize]) = (IfSolid(pixels[top]), IfSolid(pixels[bottom]));
        }

        static uint IfSolid(uint pixel) => pixel >> 24 == 255 ? pixel : 0;
    }
}
