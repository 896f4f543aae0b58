using System.Numerics;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// The coordinates of a room, the same for all houses: world units from its upper left corner, so that saved positions don't depend on the
/// size of the screen.
/// </summary>
internal static class RoomSpace
{
    private const float Pixel = 1 / 280f, Edge = 40 * Pixel;

    internal const float Width = 1080 * Pixel, Height = 900 * Pixel;

    /// <summary>
    /// Vertical limits in world units, relative to the top of the room: for objects on the floor, for wall decor, and for objects that may
    /// stand on others.
    /// </summary>
    private const float FloorBottom = -886 * Pixel, WallTop = -30 * Pixel, WallBottom = -540 * Pixel, Lifted = -280 * Pixel;

    internal const float FloorTop = -606 * Pixel;

    /// <summary>The size of a pet and of a bear, in world units.</summary>
    internal static readonly Vector2 PetSize = new(0.78f, 0.56f), BearSize = new(0.72f, 1.1f);

    /// <summary>
    /// Returns the nearest place where a piece of this kind may be: inside the room, and on the wall or the floor, depending on the kind.
    /// </summary>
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

    /// <summary>Like <see cref="Clamp"/>, but keeps the whole width of the piece inside the room.</summary>
    internal static Vector2 KeepInside(HouseDecorType kind, Vector2 place, float width)
    {
        float half = Math.Min(width, Width) / 2;
        return Clamp(kind, place with { X = Math.Clamp(place.X, half, Width - half) });
    }

    /// <summary>
    /// Returns the nearest place where an object may be. Units and small pieces may be higher up, since they can stand on furniture.
    /// </summary>
    internal static Vector2 KeepInside(HouseObject thing, Vector2 place) => thing is HouseDecor decor
        && HouseDecorTemplate.GetById(decor.templateId) is { } piece
        ? KeepInside(piece.decorType, place, SizeOf(piece).X)
        : KeepInside(HouseDecorType.Accessories, place, ((thing as HouseUnit)?.pet == null ? BearSize : PetSize).X);

    /// <summary>The size of a piece's sprite, in world units.</summary>
    internal static Vector2 SizeOf(HouseDecorTemplate piece) =>
        piece.decorSprite?.GetSprite() is { } picture ? picture.Area.Size / Lantern.Sprite.UnitsPerWorld : default;

    /// <summary>The place at which a piece appears when the player takes it from the stock.</summary>
    internal static Vector2 Start(HouseDecorType kind) =>
        Clamp(kind, new Vector2(Width / 2, kind == HouseDecorType.WallItem ? -250 * Pixel : -760 * Pixel));
}
