using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// What covers what: floor, walls and what hangs there lie behind; rugs lie on the floor; of everything that stands, the lower on
/// the picture the nearer. What stands on a table goes with the table.
/// </summary>
internal static class RoomOrder
{
    private const int OnWall = 10, Rugs = 200;

    internal static void Sort(HouseView view)
    {
        FindSurfaces(view);
        List<HouseView.SortableItem> standing = view.SortBuffer;
        standing.Clear();
        int onWall = OnWall, rugs = Rugs;
        foreach ((long id, IHouseObjectView thing) in view.HouseObjects)
        {
            Transform place = ((Component)thing).Transform;
            switch (thing is HouseDecorContainer decor ? HouseDecorTemplate.GetById(decor.DecorId) : null)
            {
                case { decorType: HouseDecorType.Flooring }: Place(thing, "Background", id == Furniture.PreviewId ? 2 : 0); break;
                case { decorType: HouseDecorType.Wallpaper }: Place(thing, "Background", id == Furniture.PreviewId ? 3 : 1); break;
                case { decorType: HouseDecorType.WallItem }: Place(thing, "Background", onWall++); break;
                case { decorSubType: HouseDecorSubType.Rugs } when view.HouseType != HouseType.DecorShop: Place(thing, "Background", rugs++); break;
                default:
                    if (!view.SurfaceParentByInstance.ContainsKey(id))
                        standing.Add(new HouseView.SortableItem { t = place, instanceId = id, y = place.Position.Y, sortingGroup = thing.GetSortingGroup(), houseObj = thing });
                    break;
            }
        }
        standing.Sort(static (a, b) => a.y != b.y ? b.y.CompareTo(a.y) : a.instanceId.CompareTo(b.instanceId));
        for (int rank = 0; rank < standing.Count; rank++)
        {
            view.OwnYRankByInstance[standing[rank].instanceId] = rank;
            Place(standing[rank].houseObj, "Default", rank * 2);
        }
    }

    /// <summary>Small things belong to the table, chest or counter that they touch.</summary>
    private static void FindSurfaces(HouseView view)
    {
        view.SurfaceParentByInstance.Clear();
        view.SurfaceChildrenByInstance.Clear();
        foreach ((long id, IHouseObjectView thing) in view.HouseObjects)
        {
            if (thing is not (UnitView or HouseDecorContainer { IsSmall: true }))
                continue;
            var small = (Component)thing;
            HouseDecorContainer? table = TableAt(view, thing, small.Transform.Position), before = small.GetComponent<HouseDecorChild>()?.parent;
            if (table != before)
            {
                before?.RemoveChild(small.Transform);
                table?.AddChild(small.Transform);
            }
            if (table == null)
                continue;
            view.SurfaceParentByInstance[id] = table.InstanceId;
            if (!view.SurfaceChildrenByInstance.TryGetValue(table.InstanceId, out List<long>? onTable))
                view.SurfaceChildrenByInstance[table.InstanceId] = onTable = [];
            Place(thing, "Default", onTable.Count + 10);
            onTable.Add(id);
        }
    }

    private static HouseDecorContainer? TableAt(HouseView view, IHouseObjectView thing, Vector3 foot)
    {
        HouseDecorContainer? nearest = null;
        foreach (IHouseObjectView other in view.HouseObjects.Values)
            if (other is HouseDecorContainer { surfaceColl: { } surface } table && surface.Contains(foot) && Fits(thing, table, surface) && (nearest == null || table.Transform.Position.Y < nearest.Transform.Position.Y))
                nearest = table;
        return nearest;
    }

    /// <summary>Tables carry small things that are not wider than they are; tubs and beds take in whoever lives here.</summary>
    private static bool Fits(IHouseObjectView thing, HouseDecorContainer table, BoxCollider surface) => thing is not HouseDecorContainer small
        ? table.frontOverlay != null
        : table.frontOverlay == null && (small.isIgnoreParentSurfaceSizeCheck || table.isIgnoreChildSurfaceSizeCheck || small.WorldSize.X <= surface.size.X);

    private static void Place(IHouseObjectView thing, string layer, int order)
    {
        if (thing.GetSortingGroup() is { } group)
            (group.SortingLayer, group.SortingOrder) = (layer, order);
    }
}
