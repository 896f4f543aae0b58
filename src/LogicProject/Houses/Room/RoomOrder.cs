using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Sorts everything in a room for drawing, from back to front: floor and wallpaper, wall decor, rugs, then all other objects, the lowest on
/// the screen last. Objects on a table are drawn with the table. A dragged bear, pet or small piece is drawn in front of everything.
/// </summary>
internal static class RoomOrder
{
    private const int OnWall = 10, Rugs = 200, OnTop = 10, InHand = 10_000;

    internal static void Sort(HouseView view)
    {
        List<HouseView.SortableItem> standing = view.SortBuffer;
        standing.Clear();
        int onWall = OnWall, rugs = Rugs, onTop = OnTop;
        foreach ((long id, IHouseObjectView thing) in view.HouseObjects)
            switch (thing is HouseDecorContainer decor ? HouseDecorTemplate.GetById(decor.DecorId) : null)
            {
                case { decorType: HouseDecorType.Flooring }: SetSorting(thing, "Background", id == Furniture.PreviewId ? 2 : 0); break;
                case { decorType: HouseDecorType.Wallpaper }: SetSorting(thing, "Background", id == Furniture.PreviewId ? 3 : 1); break;
                case { decorType: HouseDecorType.WallItem }: SetSorting(thing, "Background", onWall++); break;
                case { decorSubType: HouseDecorSubType.Rugs } when view.HouseType != HouseType.DecorShop:
                    SetSorting(thing, "Background", rugs++);
                    break;
                case null or { decorType: HouseDecorType.Accessories } when ObjectDrag.IsInHand(view, thing):
                    SetSorting(thing, "Default", InHand);
                    break;
                case var _ when view.SurfaceParentByInstance.ContainsKey(id): SetSorting(thing, "Default", onTop++); break;
                default:
                    standing.Add(new HouseView.SortableItem
                    {
                        instanceId = id,
                        y = ((Component)thing).Transform.Position.Y,
                        houseObj = thing
                    });
                    break;
            }
        standing.Sort(static (a, b) => a.y != b.y ? b.y.CompareTo(a.y) : a.instanceId.CompareTo(b.instanceId));
        for (int rank = 0; rank < standing.Count; rank++)
        {
            view.OwnYRankByInstance[standing[rank].instanceId] = rank;
            SetSorting(standing[rank].houseObj, "Default", rank * 2);
        }
    }

    private static void SetSorting(IHouseObjectView thing, string layer, int order)
    {
        if (thing.GetSortingGroup() is { } group)
            (group.SortingLayer, group.SortingOrder) = (layer, order);
    }
}
