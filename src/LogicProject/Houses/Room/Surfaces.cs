using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// What stands on what: small things on tables, bears and pets in tubs and beds. It is decided when a thing is put down, and kept
/// with it; from then on it goes where the table goes.
/// </summary>
internal static class Surfaces
{
    /// <summary>So near to the edge of a table something comes to stand that fell onto it; and so far below its back it may fall.</summary>
    private const float Edge = 0.02f, Reach = 0.35f;

    /// <summary>Puts a thing where it was let go. In the air nothing stays: it falls onto what is below it.</summary>
    internal static void PutDown(House house, HouseObject thing, Vector2 place)
    {
        place = RoomSpace.KeepInside(thing, place);
        HouseDecor? below = At(house, thing, place);
        // Higher up it would look as if they stood behind it.
        if (below != null && thing is HouseUnit && AreaOf(below) is var inside)
            place = Vector2.Clamp(place, inside.Min, new Vector2(inside.XMax, inside.Center.Y));
        else if (below == null && IsLight(thing) && place.Y > RoomSpace.FloorTop)
            (below, place) = Fall(house, thing, place);
        (thing.pos, thing.standsOn) = (place, below?.instanceId ?? 0);
    }

    /// <summary>Puts a thing into the room that comes out of the box: small ones before what stands there, large ones behind.</summary>
    internal static void Bring(House house, HouseObject thing, Vector2 place)
    {
        PutDown(house, thing, place);
        if (IsLight(thing) && thing.standsOn == 0)
            thing.pos = BeforeFurniture(house, thing, thing.pos);
        else if (thing is HouseDecor piece)
            while (piece.pos.Y < RoomSpace.FloorTop && HiddenBy(house, piece).MinBy(static small => small.pos.Y) is { } small)
                piece.pos = piece.pos with { Y = Math.Min(small.pos.Y + Edge, RoomSpace.FloorTop) };
    }

    /// <summary>Brings forward what a piece at the wall would hide. Answers who has moved, and from where.</summary>
    internal static IEnumerable<(HouseObject Thing, Vector2 Old)> BringForward(House house, HouseDecor piece) =>
        HiddenBy(house, piece).ToArray().SelectMany(small => Move(house, small, small.pos with { Y = piece.pos.Y - Edge }));

    /// <summary>
    /// Moves a piece with all that stands on it. What stood on the floor where a table comes down stands on it from then on. Answers who
    /// has moved, and from where.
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

    /// <summary>What goes along with a piece.</summary>
    internal static IEnumerable<HouseObject> On(House house, HouseDecor piece) => Things(house).Where(t => t.standsOn == piece.instanceId);

    /// <summary>For what was put down before that was kept, and for what stood on a piece that is gone.</summary>
    internal static void Settle(House house)
    {
        foreach (HouseObject thing in Things(house))
            if (thing.standsOn is not { } piece || piece != 0 && house.GetHouseDecor(piece) == null)
            {
                thing.standsOn = At(house, thing, thing.pos)?.instanceId ?? 0;
                // Some stood with one half in the garden.
                if (thing is HouseUnit)
                    thing.pos = RoomSpace.KeepInside(thing, thing.pos);
            }
    }

    /// <summary>Covers its like, or is covered, by their order alone: rugs, what hangs on the wall, and what stands on a table.</summary>
    internal static bool IsLayered(HouseDecor decor) => HouseDecorTemplate.GetById(decor.templateId) switch
    {
        { decorType: HouseDecorType.Accessories } => decor.standsOn is > 0,
        { decorType: HouseDecorType.FloorItem, decorSubType: not HouseDecorSubType.Rugs } => false,
        _ => true,
    };

    /// <summary>Bears walk about: where they are now.</summary>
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

    /// <summary>The nearest of the surfaces that a thing touches with its foot. Whoever is let go where a tub is seen gets in.</summary>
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

    /// <summary>Where a thing lands that nothing holds.</summary>
    internal static Vector2 OnFloor(House house, HouseObject thing, Vector2 place) =>
        BeforeFurniture(house, thing, place with { Y = Math.Min(place.Y, RoomSpace.FloorTop) });

    /// <summary>Not behind the sofa, where nobody would find it again.</summary>
    private static Vector2 BeforeFurniture(House house, HouseObject thing, Vector2 place)
    {
        foreach (HouseDecor piece in Furniture(house).OrderByDescending(static piece => piece.pos.Y))
            if (HouseDecorTemplate.GetById(piece.templateId) is { decorSubType: not HouseDecorSubType.Rugs } template
                && RoomSpace.SizeOf(template) is var size
                && piece.pos.Y <= place.Y && piece.pos.Y + size.Y > place.Y && MathF.Abs(piece.pos.X - place.X) < size.X / 2)
                place.Y = piece.pos.Y - Edge;
        return RoomSpace.KeepInside(thing, place);
    }

    /// <summary>The smaller things on the floor that would be half hidden behind a piece, or wholly.</summary>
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

    /// <summary>Tables carry small things that are not wider than they are; tubs and beds take in whoever lives here.</summary>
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
