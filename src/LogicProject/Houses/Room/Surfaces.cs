using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// Decides what an object stands on when it is put down: small pieces on tables, bears and pets in tubs and beds. The result is saved, and
/// from then on the object moves with the piece below it.
/// </summary>
internal static class Surfaces
{
    /// <summary>
    /// Distances in world units. Edge: between furniture and an object that is put in front of it, or between a table's rear edge and an
    /// object that falls onto the table. Reach: an object that is let go at the wall falls onto a table only if the table's rear edge is at
    /// most this far from the wall.
    /// </summary>
    private const float Edge = 0.02f, Reach = 0.35f;

    /// <summary>Puts an object where the player let it go. If nothing there can hold it, it falls.</summary>
    internal static void PutDown(House house, HouseObject thing, Vector2 place)
    {
        place = RoomSpace.KeepInside(thing, place);
        HouseDecor? below = At(house, thing, place);
        // Keep the unit in the lower half of the surface: farther up, it would seem to stand behind the piece.
        if (below != null && thing is HouseUnit && AreaOf(below) is var inside)
            place = Vector2.Clamp(place, inside.Min, new Vector2(inside.XMax, inside.Center.Y));
        else if (below == null && IsLight(thing) && place.Y > RoomSpace.FloorTop)
            (below, place) = Fall(house, thing, place);
        (thing.pos, thing.standsOn) = (place, below?.instanceId ?? 0);
    }

    /// <summary>
    /// Adds an object from the stock: a small one in front of the furniture, a large one behind the objects that it would hide.
    /// </summary>
    internal static void Bring(House house, HouseObject thing, Vector2 place)
    {
        PutDown(house, thing, place);
        if (IsLight(thing) && thing.standsOn == 0)
            thing.pos = BeforeFurniture(house, thing, thing.pos);
        else if (thing is HouseDecor piece)
            while (piece.pos.Y < RoomSpace.FloorTop && HiddenBy(house, piece).MinBy(static small => small.pos.Y) is { } small)
                piece.pos = piece.pos with { Y = Math.Min(small.pos.Y + Edge, RoomSpace.FloorTop) };
    }

    /// <summary>If a piece would hide other objects, moves them in front of it. Returns these objects with their old places.</summary>
    internal static IEnumerable<(HouseObject Thing, Vector2 Old)> BringForward(House house, HouseDecor piece) =>
        HiddenBy(house, piece).ToArray().SelectMany(small => Move(house, small, small.pos with { Y = piece.pos.Y - Edge }));

    /// <summary>
    /// Moves a piece with everything on it. If its surface now covers objects on the floor that it can hold, puts them on the surface.
    /// Returns all moved objects with their old places.
    /// </summary>
    internal static List<(HouseObject Thing, Vector2 Old)> Move(House house, HouseDecor piece, Vector2 place)
    {
        Vector2 old = piece.pos;
        List<(HouseObject Thing, Vector2 Old)> moved = [.. On(house, piece).Prepend(piece).Select(static thing => (thing, thing.pos))];
        PutDown(house, piece, place);
        foreach ((HouseObject thing, _) in moved.Skip(1))
            thing.pos += piece.pos - old;
        foreach (HouseObject thing in Below(house, piece).ToArray())
        {
            moved.Add((thing, thing.pos));
            (thing.pos, thing.standsOn) = (PlaceOf(house, thing), piece.instanceId);
        }
        return moved;
    }

    /// <summary>The objects that stand on a piece and move with it.</summary>
    internal static IEnumerable<HouseObject> On(House house, HouseDecor piece) => Things(house).Where(t => t.standsOn == piece.instanceId);

    /// <summary>For each object, finds out what it stands on if the save doesn't say it, or if the piece below it is gone.</summary>
    internal static void Settle(House house)
    {
        foreach (HouseObject thing in Things(house))
            if (thing.standsOn is not { } piece || piece != 0 && house.GetHouseDecor(piece) == null)
            {
                thing.standsOn = At(house, thing, thing.pos)?.instanceId ?? 0;
                // Older saves can contain units that stand halfway outside the room: move them inside.
                if (thing is HouseUnit)
                    thing.pos = RoomSpace.KeepInside(thing, thing.pos);
            }
    }

    /// <summary>
    /// Whether the drawing order of a piece depends on its position in the house's list, and not on its height in the room. This is so for
    /// rugs, wall decor, and objects on a table.
    /// </summary>
    internal static bool IsLayered(HouseDecor decor) => HouseDecorTemplate.GetById(decor.templateId) switch
    {
        { decorType: HouseDecorType.Accessories } => decor.standsOn is > 0,
        { decorType: HouseDecorType.FloorItem, decorSubType: not HouseDecorSubType.Rugs } => false,
        _ => true,
    };

    /// <summary>The current position of an object. Units may be walking, so theirs can differ from the stored one.</summary>
    internal static Vector2 PlaceOf(House house, HouseObject thing) =>
        thing is HouseUnit && house.unitsManager.Get(house.unitsManager.GetByTemplateId(thing.templateId)) is { } walking
            ? walking.pos
            : thing.pos;

    private static IEnumerable<HouseObject> Below(House house, HouseDecor piece) =>
        Things(house).Where(t => t.standsOn is null or 0 && Carries(piece, t) && AreaOf(piece).Contains(PlaceOf(house, t)));

    private static IEnumerable<HouseObject> Things(House house) =>
        house.GetAllHouseDecor().Concat<HouseObject>(house.houseUnits);

    private static IEnumerable<HouseDecor> Furniture(House house) => house.GetUsedHouseDecorsByType(HouseDecorType.FloorItem) ?? [];

    private static bool IsLight(HouseObject thing) =>
        thing is HouseUnit || HouseDecorTemplate.GetById(thing.templateId)?.decorType == HouseDecorType.Accessories;

    /// <summary>
    /// Returns the frontmost piece that can hold an object at this place; null if there is none. For bears and pets, the whole sprite of a
    /// tub or a bed counts, not only its surface.
    /// </summary>
    private static HouseDecor? At(House house, HouseObject thing, Vector2 foot) =>
        !IsLight(thing) ? null : Furniture(house)
            .Where(piece => Carries(piece, thing) && (thing is HouseUnit ? PictureOf(piece) : AreaOf(piece)).Contains(foot))
            .MinBy(static piece => piece.pos.Y);

    private static (HouseDecor? Below, Vector2 Place) Fall(House house, HouseObject thing, Vector2 place)
    {
        foreach (HouseDecor piece in Furniture(house).Where(piece => Carries(piece, thing))
            .OrderByDescending(static piece => AreaOf(piece).YMax))
            if (AreaOf(piece) is var top && place.X >= top.X && place.X < top.XMax && top.YMax <= place.Y
                && top.YMax >= RoomSpace.FloorTop - Reach)
                return (piece, place with { Y = top.YMax - Edge });
        return (null, OnFloor(house, thing, place));
    }

    /// <summary>The place on the floor where an object lands if no furniture holds it.</summary>
    internal static Vector2 OnFloor(House house, HouseObject thing, Vector2 place) =>
        BeforeFurniture(house, thing, place with { Y = Math.Min(place.Y, RoomSpace.FloorTop) });

    /// <summary>Moves an object in front of furniture that would hide it.</summary>
    private static Vector2 BeforeFurniture(House house, HouseObject thing, Vector2 place)
    {
        foreach (HouseDecor piece in Furniture(house).OrderByDescending(static piece => piece.pos.Y))
            if (HouseDecorTemplate.GetById(piece.templateId) is { decorSubType: not HouseDecorSubType.Rugs } template
                && RoomSpace.SizeOf(template) is var size
                && piece.pos.Y <= place.Y && piece.pos.Y + size.Y > place.Y && MathF.Abs(piece.pos.X - place.X) < size.X / 2)
                place.Y = piece.pos.Y - Edge;
        return RoomSpace.KeepInside(thing, place);
    }

    /// <summary>Returns the smaller objects on the floor that would be at least half hidden by a piece.</summary>
    private static IEnumerable<HouseDecor> HiddenBy(House house, HouseDecor piece)
    {
        if (HouseDecorTemplate.GetById(
            piece.templateId) is not { decorType: HouseDecorType.FloorItem, decorSubType: not HouseDecorSubType.Rugs } template)
            return [];
        Vector2 size = RoomSpace.SizeOf(template);
        return Furniture(house).Concat(house.GetUsedHouseDecorsByType(HouseDecorType.Accessories) ?? []).Where(other =>
            other != piece && other.standsOn is null or 0 && other.pos.Y >= piece.pos.Y && MathF.Abs(other.pos.X - piece.pos.X) < size.X / 2
            && HouseDecorTemplate.GetById(other.templateId) is { decorSubType: not HouseDecorSubType.Rugs } small
            && RoomSpace.SizeOf(small) is var its && its.X < size.X && other.pos.Y + its.Y / 2 < piece.pos.Y + size.Y);
    }

    /// <summary>
    /// Whether a piece can hold an object: tables hold small pieces that are no wider than the table; tubs and beds hold units.
    /// </summary>
    private static bool Carries(HouseDecor piece, HouseObject thing)
    {
        if (!IsLight(thing) || LookOf(piece) is not { surfaceColl: { } surface } table)
            return false;
        if (thing is HouseUnit || table.frontOverlay != null)
            return thing is HouseUnit && table.frontOverlay != null;
        return table.isIgnoreChildSurfaceSizeCheck || HouseDecorTemplate.GetById(thing.templateId) is { } small
            && (small.spritePrefab?.GetPrefab<HouseDecorSprite>()?.isIgnoreParentSurfaceSizeCheck == true
                || RoomSpace.SizeOf(small).X <= surface.size.X);
    }

    private static Rect PictureOf(HouseDecor piece)
    {
        Vector2 size = HouseDecorTemplate.GetById(piece.templateId) is { } template ? RoomSpace.SizeOf(template) : default;
        return new Rect(piece.pos.X - size.X / 2, piece.pos.Y, size.X, size.Y);
    }

    private static Rect AreaOf(HouseDecor piece)
    {
        Rect area = LookOf(piece)?.surfaceColl?.Bounds ?? default;
        return area with { X = piece.pos.X + (piece.scale.X < 0 ? -area.XMax : area.X), Y = piece.pos.Y + area.Y };
    }

    private static HouseDecorSprite? LookOf(HouseDecor piece) =>
        HouseDecorTemplate.GetById(piece.templateId)?.spritePrefab?.GetPrefab<HouseDecorSprite>();
}
