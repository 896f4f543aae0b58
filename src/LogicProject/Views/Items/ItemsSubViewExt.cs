using Lantern;

namespace Tolvane.Merrowdale.View;

public static class ItemsSubViewExt
{
    private const string Till = "garden/till";

    public static ItemBoxView? CreateItemBoxView(GardenGame game, GardenGameView gameView, BaseRoomView roomView, ItemsSubView subView, ItemBoxDef itemBoxDef)
    {
        ItemBoxMultiView till = GameObject.Instantiate(Templates.Load<ItemBoxMultiView>(Till)!, roomView.Transform);
        subView.ItemBoxViews[itemBoxDef.itemBoxId] = till;
        till.Initialize(game, gameView, roomView, itemBoxDef, new PlacementSettings(true, new(GardenPlaces.X(GardenPlaces.Table + 40), 0.78f, 0), System.Numerics.Vector3.One));
        return till;
    }

    public static ItemView? CreateItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, Item item, PlacementSettings placementSettings)
    {
        if (ItemTemplate.GetItemById(item.templateId)?.viewPrefab?.GetPrefab<ItemView>() is not { } template)
            return null;
        ItemView view = GameObject.Instantiate(template, gameView.GetSubView<RoomSubView>()!.GetRoomView()!.Transform);
        System.Numerics.Vector3 scale = view.Transform.LocalScale;
        subView.ItemViews[item.instanceId] = view;
        view.Initialize(game, gameView, gameView.GetSubView<RoomSubView>()!.GetRoomView()!, item, placementSettings with { scale = scale });
        return view;
    }

    public static void RemoveItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, long itemInstanceId)
    {
        if (subView.ItemViews.Remove(itemInstanceId, out ItemView? view))
            GameObject.Destroy(view.GameObject);
    }
}

public static class ItemViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemView view)
    {
        System.Numerics.Vector3 place = view.Transform.LocalPosition;
        view.Transform.LocalPosition = place with { Y = place.Y + 0.7f };
        Tween.Move(view.Transform, place, 0.6f, Ease.OutBounce);
    }

    public static void OnPressed(BaseGame game, BaseGameView gameView, ItemView view) =>
        gameView.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(view.Item!.instanceId));

    public static void OnUnload(BaseGame game, BaseGameView gameView, ItemView view) { }
}

/// <summary>The till: a stack of coins that flies up when it is counted.</summary>
public static class ItemBoxMultiViewExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) => Show(game, view, 0);

    public static void OnClicked(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        Audio.AudioTrigger.PlaySound(data.newItemCount < data.oldItemCount ? "coin_many" : "till");
        if (data.newItemCount < data.oldItemCount)
        {
            System.Numerics.Vector2 top = view.GetPositionInWorldSpace() + new System.Numerics.Vector2(0.1f, 0.35f);
            GainText.Show(gameView.gainPool, "+" + data.oldValue, "hud/coin", top);
            GardenEffects.Play(gameView, GardenEffects.Coins, new(top, 0));
        }
        Show(game, view, data.newItemCount);
    }

    private static void Show(GardenGame game, ItemBoxMultiView view, int count)
    {
        while (view.ItemViews.Count > count)
        {
            view.itemPool!.Release(view.ItemViews[^1]);
            view.ItemViews.RemoveAt(view.ItemViews.Count - 1);
        }
        while (view.ItemViews.Count < count && view.itemPool!.Get() is { } coin)
        {
            int place = view.ItemViews.Count;
            coin.Transform.SetParent(view.origin!, keepWorldPosition: false);
            coin.Transform.LocalPosition = new System.Numerics.Vector3(view.colDelta * (place % view.columns) + view.stackDelta * (place / view.columns), 0);
            coin.GetComponent<SpriteRenderer>()!.SortingOrder = 14 + place / view.columns;
            view.ItemViews.Add(coin);
        }
        view.fullSign!.GameObject.SetActive(count >= game.GetItemBoxCapacity(view.ItemBoxDef!.itemBoxId));
    }
}
