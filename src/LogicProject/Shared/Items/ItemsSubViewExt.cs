using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class ItemsSubViewExt
{
    private const string Till = "garden/till";

    public static ItemBoxView? CreateItemBoxView(this ItemsSubView subView, BaseGame game, BaseGameView gameView, BaseRoomView roomView,
        ItemBoxDef itemBoxDef)
    {
        ItemBoxMultiView till = GameObject.Instantiate(Templates.Load<ItemBoxMultiView>(Till)!, roomView.Transform);
        subView.ItemBoxViews[itemBoxDef.itemBoxId] = till;
        till.Initialize(game, gameView, roomView, itemBoxDef, new PlacementSettings(true, new(GardenPlaces.TillTop, 0), Vector3.One));
        return till;
    }

    public static ItemView? CreateItemView(this ItemsSubView subView, BaseGame game, BaseGameView gameView, Item item)
    {
        if (Make(subView, gameView, item) is not ({ } view, { } room))
            return null;
        view.Initialize(game, gameView, room, item);
        return view;
    }

    /// <summary>Creates the view of an item, at the given position instead of the item's own.</summary>
    internal static ItemView? CreateItemView(this ItemsSubView subView, BaseGame game, BaseGameView gameView, Item item,
        PlacementSettings placementSettings)
    {
        if (Make(subView, gameView, item) is not ({ } view, { } room))
            return null;
        view.Initialize(game, gameView, room, item, placementSettings);
        return view;
    }

    private static (ItemView? View, BaseRoomView? Room) Make(ItemsSubView subView, BaseGameView gameView, Item item)
    {
        if (ItemTemplate.GetItemById(item.templateId)?.viewPrefab?.GetPrefab<ItemView>() is not { } template
            || gameView.GetSubView<RoomSubView>()?.GetRoomView(item.roomTemplateId ?? "") is not { } room)
            return default;
        ItemView view = GameObject.Instantiate(template, room.Transform);
        subView.ItemViews[item.instanceId] = view;
        view.ViewEventItemPressed = data => subView.ViewEventItemPressed?.Invoke(data);
        return (view, room);
    }

    public static void RemoveItemView(this ItemsSubView subView, BaseGame game, BaseGameView gameView, long itemInstanceId)
    {
        if (subView.ItemViews.Remove(itemInstanceId, out ItemView? view))
            GameObject.Destroy(view.GameObject);
    }

    /// <summary>Lets an object fly in a curve to a position in the world.</summary>
    internal static void Drop(BaseGameView gameView, GameObject thing, Vector3 from, Vector3 to, Action onLanded, float delay = 0)
    {
        ItemsSubView subView = gameView.GetSubView<ItemsSubView>()!;
        ItemDropCurve way = subView.dropCurvePool!.Get<ItemDropCurve>()!;
        way.Lead(from, to, subView.dropMidPtHeight);
        float length = way.curve!.Length,
            sec = length / Math.Clamp(length * subView.dropSpeedMult, subView.dropSpeedMin, subView.dropSpeedMax);
        thing.Transform.Position = from;
        // Attach the tween to the flight path (`way`) and not to the item: if the item is picked up during the flight, the tween must still
        // run to its end and return the path to its pool.
        Tween.Run(way, sec, Ease.Linear, t =>
        {
            if (thing.IsAlive())
                thing.Transform.Position = way.curve.GetPointAt(t);
        }, () =>
        {
            subView.dropCurvePool.Release(way.GameObject);
            if (thing.IsAlive())
                onLanded();
        }, delay);
    }
}
