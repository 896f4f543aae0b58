using System.Numerics;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// A room as all houses draw it. Places are kept in world units from its upper left corner, so that they outlive every change of
/// the screen.
/// </summary>
internal static class RoomSpace
{
    private const float Pixel = 1 / 280f, Edge = 40 * Pixel;

    internal const float Width = 1080 * Pixel, Height = 900 * Pixel;

    /// <summary>Where the floor begins and the wall ends.</summary>
    private const float FloorTop = -606 * Pixel, FloorBottom = -886 * Pixel, WallTop = -30 * Pixel, WallBottom = -540 * Pixel, TableTop = -330 * Pixel;

    /// <summary>The nearest place where a thing of this kind can be: nothing leaves the room, and sofas don't hang on the wall.</summary>
    internal static Vector2 Clamp(HouseDecorType kind, Vector2 place)
    {
        (float top, float bottom) = kind switch
        {
            HouseDecorType.FloorItem => (FloorTop, FloorBottom),
            HouseDecorType.WallItem => (WallTop, WallBottom),
            HouseDecorType.Accessories => (TableTop, FloorBottom),
            _ => (0, 0),
        };
        return new Vector2(Math.Clamp(place.X, Edge, Width - Edge), Math.Clamp(place.Y, bottom, top));
    }

    /// <summary>The same for something that is so wide.</summary>
    internal static Vector2 KeepInside(HouseDecorType kind, Vector2 place, float width)
    {
        float half = Math.Min(width, Width) / 2;
        return Clamp(kind, place with { X = Math.Clamp(place.X, half, Width - half) });
    }

    /// <summary>Where a thing appears that was just taken out of the box.</summary>
    internal static Vector2 Start(HouseDecorType kind) => Clamp(kind, new Vector2(Width / 2, kind == HouseDecorType.WallItem ? -250 * Pixel : -760 * Pixel));
}
