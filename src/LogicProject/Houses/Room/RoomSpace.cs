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
    private const float FloorBottom = -886 * Pixel, WallTop = -30 * Pixel, WallBottom = -540 * Pixel, Lifted = -280 * Pixel;

    internal const float FloorTop = -606 * Pixel;

    /// <summary>How much of the room a pet takes up, and a bear.</summary>
    internal static readonly Vector2 PetSize = new(0.78f, 0.56f), BearSize = new(0.72f, 1.1f);

    /// <summary>The nearest place where a thing of this kind can be: nothing leaves the room, and sofas don't hang on the wall.</summary>
    internal static Vector2 Clamp(HouseDecorType kind, Vector2 place)
    {
        (float top, float bottom) = kind switch
        {
            HouseDecorType.FloorItem => (FloorTop, FloorBottom),
            HouseDecorType.WallItem => (WallTop, WallBottom),
            HouseDecorType.Accessories => (Lifted, FloorBottom),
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

    /// <summary>For anything that is moved about. What can stand on others can be lifted.</summary>
    internal static Vector2 KeepInside(HouseObject thing, Vector2 place) => thing is HouseDecor decor
        && HouseDecorTemplate.GetById(decor.templateId) is { } piece
        ? KeepInside(piece.decorType, place, SizeOf(piece).X)
        : KeepInside(HouseDecorType.Accessories, place, ((thing as HouseUnit)?.pet == null ? BearSize : PetSize).X);

    /// <summary>As large as its picture.</summary>
    internal static Vector2 SizeOf(HouseDecorTemplate piece) =>
        piece.decorSprite?.GetSprite() is { } picture ? picture.Area.Size / Lantern.Sprite.UnitsPerWorld : default;

    /// <summary>Where a thing appears that was just taken out of the box.</summary>
    internal static Vector2 Start(HouseDecorType kind) =>
        Clamp(kind, new Vector2(Width / 2, kind == HouseDecorType.WallItem ? -250 * Pixel : -760 * Pixel));
}
