using System.Runtime.InteropServices;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Puts rasters on as few pages as it takes, tall ones first, in rows. Room between them keeps smaller copies of the page clean.</summary>
public sealed class AtlasPacker(int pageSize)
{
    private const int Gap = 8;

    /// <summary>So far solid edges are repeated. The rest of the gap stays empty, or a neighbour's edge shows when all is drawn small.</summary>
    private const int EdgeRepeat = 2;

    public readonly record struct Place(int Page, int X, int Y);

    private sealed class PagePixels(int size)
    {
        internal readonly byte[] Pixels = new byte[size * size * 4];
        internal int X = Gap, Y = Gap, RowHeight, Bottom;
    }

    private readonly List<PagePixels> pages = [];

    public int PageCount => pages.Count;

    public Place[] Pack(IReadOnlyList<Raster> rasters)
    {
        var places = new Place[rasters.Count];
        foreach (int i in Enumerable.Range(0, rasters.Count).OrderByDescending(i => rasters[i].Height).ThenByDescending(i => rasters[i].Width).ThenBy(i => i))
            places[i] = Put(rasters[i]);
        return places;
    }

    /// <summary>The pixels of a page, as far down as it is used.</summary>
    public (int Height, byte[] Pixels) Page(int number)
    {
        int height = Math.Min(pageSize, (pages[number].Bottom + Gap + 255) / 256 * 256);
        return (height, pages[number].Pixels[..(height * pageSize * 4)]);
    }

    private Place Put(Raster raster)
    {
        for (int i = 0; ; i++)
        {
            if (i == pages.Count)
                pages.Add(new PagePixels(pageSize));
            PagePixels page = pages[i];
            if (page.X + raster.Width + Gap > pageSize)
                (page.X, page.Y, page.RowHeight) = (Gap, page.Y + page.RowHeight + Gap, 0);
            if (page.Y + raster.Height + Gap > pageSize)
                continue;
            var place = new Place(i, page.X, page.Y);
            page.X += raster.Width + Gap;
            page.RowHeight = Math.Max(page.RowHeight, raster.Height);
            page.Bottom = Math.Max(page.Bottom, page.Y + raster.Height);
            for (int y = 0; y < raster.Height; y++)
                raster.Pixels.AsSpan(y * raster.Width * 4, raster.Width * 4).CopyTo(page.Pixels.AsSpan(((place.Y + y) * pageSize + place.X) * 4));
            ExtendEdges(page, place, raster.Width, raster.Height);
            return place;
        }
    }

    /// <summary>
    /// Repeats solid edge pixels into the gap. Drawing mixes neighbouring pixels, and without this walls that stand edge to edge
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
