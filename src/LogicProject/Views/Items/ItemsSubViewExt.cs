/*
 * Creates, moves and removes the views of items, of the till and of the honey pots. Clicks only
 * send view events; the views change when the model's events come back. Each box view therefore
 * compares the event's box id with its own before it reacts. The till borrows coins from one pool,
 * both for its stack and for the tips that fly in, and gives them back there.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Keeps views under their ids, boxes by itemBoxId and items by instanceId, so that they can be
/// found again for removal.
/// </summary>
public static class ItemsSubViewExt
{
    private const string Till = "garden/till";

    public static ItemBoxView? CreateItemBoxView(GardenGame game, GardenGameView gameView, BaseRoomView roomView, ItemsSubView subView, ItemBoxDef itemBoxDef)
    {
        ItemBoxMultiView till = GameObject.Instantiate(Templates.Load<ItemBoxMultiView>(Till)!, roomView.Transform);
        subView.ItemBoxViews[itemBoxDef.itemBoxId] = till;
        till.Initialize(game, gameView, roomView, itemBoxDef, new PlacementSettings(true, new(GardenPlaces.TillTop, 0), Vector3.One));
        return till;
    }

    public static ItemView? CreateItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, Item item, PlacementSettings placementSettings)
    {
        // An item without a template or prefab gets no view, and the caller gets null.
        if (ItemTemplate.GetItemById(item.templateId)?.viewPrefab?.GetPrefab<ItemView>() is not { } template)
            return null;
        ItemView view = GameObject.Instantiate(template, gameView.GetSubView<RoomSubView>()!.GetRoomView()!.Transform);
        // The prefab's own scale goes into the placement settings, in place of the scale the
        // caller passed.
        Vector3 scale = view.Transform.LocalScale;
        subView.ItemViews[item.instanceId] = view;
        view.Initialize(game, gameView, gameView.GetSubView<RoomSubView>()!.GetRoomView()!, item, placementSettings with { scale = scale });
        return view;
    }

    public static void RemoveItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, long itemInstanceId)
    {
        // Looks the view up and forgets it in one step, so an unknown id or a second call does
        // nothing.
        if (subView.ItemViews.Remove(itemInstanceId, out ItemView? view))
            GameObject.Destroy(view.GameObject);
    }
}

/// <summary>Crates thump down from above; coins hop out of the nearest planter.</summary>
public static class ItemViewExt
{
    private const float FallSec = 0.45f, HopSec = 0.7f, CrateHeight = 1.5f, PlanterHeight = 0.45f, HopHeight = 0.9f;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemView view)
    {
        // The view must already stand at its final place, because both animations end there.
        Vector3 place = view.Transform.LocalPosition;
        if (view.Item!.templateId == ItemTemplate.Crate)
        {
            // The crate starts 1.5 above its place; dust and bounce wait until it has landed.
            view.Transform.LocalPosition = place with { Y = place.Y + CrateHeight };
            Tween.Move(view.Transform, place, FallSec, Ease.InQuad, () =>
            {
                GardenEffects.Play(gameView, GardenEffects.Dust, view.Transform.Position);
                Tween.Punch(view.Transform, 0.12f, 0.4f);
            });
            return;
        }
        Vector3 start = new(GardenPlaces.X(GardenPlaces.Planters[GardenPlaces.NearestPlanter(place.X)]), place.Y + PlanterHeight, 0), top = (start + place) / 2 + new Vector3(0, HopHeight, 0);
        // The nested Lerps form a curve from start to place that is drawn towards top without
        // reaching it. At t 0.5 the coin is 0.45 above the middle of the straight line, half of
        // HopHeight.
        Tween.Run(view, HopSec, Ease.Linear, t => view.Transform.LocalPosition = Vector3.Lerp(Vector3.Lerp(start, top, t), Vector3.Lerp(top, place, t), t), () => Tween.Punch(view.Transform, 0.2f, 0.3f));
    }

    public static void OnPressed(BaseGame game, BaseGameView gameView, ItemView view) =>
        gameView.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(view.Item!.instanceId));

    public static void OnUnload(BaseGame game, BaseGameView gameView, ItemView view) { }
}

/// <summary>The till: a stack of coins that flies up when it is counted.</summary>
public static class ItemBoxMultiViewExt
{
    private const float TipSec = 0.55f, TipGap = 0.07f, TipFrom = 0.7f, TipHeight = 0.5f;
    /// <summary>
    /// Stack coins are sorted at 14 plus their row, so 27 draws a flying tip in front of the first
    /// 13 rows.
    /// </summary>
    private const int TipOrder = 27;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) => Show(game, view, 0, IdleNum.zero);

    public static void OnClicked(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        // Fewer items than before means that the till was emptied.
        Audio.AudioTrigger.PlaySound(data.newItemCount < data.oldItemCount ? "coin_many" : "till");
        if (data.newItemCount < data.oldItemCount)
        {
            Vector2 top = view.GetPositionInWorldSpace() + new Vector2(0.1f, 0.35f);
            // The old value and count are used, since the new ones no longer hold what was taken.
            // The label shows the gold's value, while the flying loot is given the number of
            // coins.
            FlyingLootLabelView.Show(gameView.gainPool, game, LootChest.ChestGold(data.oldValue), new(top, 0));
            LootGain.FlyFromWorld(new(top, 0), game, gameView, LootChest.ChestGold(new IdleNum(data.oldItemCount)));
        }
        Show(game, view, data.newItemCount, data.newValue);
    }

    /// <summary>Somebody stands before a full till: the sign says it once more.</summary>
    public static void OnModelEventItemBoxOverflow(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxOverflowData data)
    {
        if (data.itemBoxId == view.ItemBoxDef!.itemBoxId)
            Tween.Punch(view.fullSign!, 0.2f, 0.5f);
    }

    /// <summary>The guests' coins fly in one after the other, and the last one glitters.</summary>
    public static void OnModelEventItemBoxMultiDrop(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxMultiDropData data)
    {
        Vector3 from = data.fromWorldPos with { Y = data.fromWorldPos.Y + TipFrom };
        for (int i = 0; i < data.toRoomPosList.Count; i++)
        {
            // Declared inside the loop, like isLast and coin, so that each coin's callbacks keep
            // their own values after the loop has gone on.
            Vector3 to = new(data.toRoomPosList[i], 0);
            bool isLast = i == data.toRoomPosList.Count - 1;
            GameObject coin = view.itemPool!.Get()!;
            coin.GetComponent<SpriteRenderer>()!.SortingOrder = TipOrder;
            coin.Transform.Position = from;
            // The term 4 * t * (1 - t) is 0 at both ends and 1 at t 0.5, so the coin passes 0.5
            // above the straight line halfway.
            Tween.Run(coin.Transform, TipSec, Ease.Linear, t => coin.Transform.Position = Vector3.Lerp(from, to, t) + new Vector3(0, TipHeight * 4 * t * (1 - t), 0), () =>
            {
                // A flying coin never joins the stack; Show adds the stack's coins by itself.
                view.itemPool.Release(coin);
                if (isLast)
                    GardenEffects.Play(gameView, GardenEffects.Sparkle, to);
            }, delay: i * TipGap);
        }
    }

    /// <summary>
    /// Makes the stack match the count by adding or removing coins at its end, so those that stay
    /// keep their places.
    /// </summary>
    private static void Show(GardenGame game, ItemBoxMultiView view, int count, IdleNum value)
    {
        view.UiItemBoxView!.Show(view, value);
        // A coin's place follows from its index, so only the last one can go without leaving a
        // gap.
        while (view.ItemViews.Count > count)
        {
            view.itemPool!.Release(view.ItemViews[^1]);
            view.ItemViews.RemoveAt(view.ItemViews.Count - 1);
        }
        // The loop also ends when the pool gives nothing, and the stack is then lower than the
        // count.
        while (view.ItemViews.Count < count && view.itemPool!.Get() is { } coin)
        {
            int place = view.ItemViews.Count;
            coin.Transform.SetParent(view.origin!, keepWorldPosition: false);
            // The index gives column and row: with 4 columns, coin 6 lies in column 2 of row 1.
            coin.Transform.LocalPosition = new Vector3(view.colDelta * (place % view.columns) + view.stackDelta * (place / view.columns), 0);
            coin.GetComponent<SpriteRenderer>()!.SortingOrder = 14 + place / view.columns;
            view.ItemViews.Add(coin);
        }
        // Compares the real count, not the coins on show, so the sign is right even if the pool
        // ran out.
        view.fullSign!.GameObject.SetActive(count >= game.GetItemBoxCapacity(view.ItemBoxDef!.itemBoxId));
    }
}

/// <summary>A honey pot in the yard.</summary>
public static class ItemBoxSingleViewExt
{
    /// <summary>
    /// No update event has come yet, so the first value is read from the box itself.
    /// </summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemBoxSingleView view) =>
        view.UiItemBoxView!.Show(view, game.GetItemBoxManager(view.ItemBoxDef!.itemBoxId)!.GetOrAddItemBox(view.ItemBoxDef.itemBoxId).totalItemValue);

    public static void OnClicked(BaseGame game, BaseGameView gameView, ItemBoxSingleView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(BaseGame game, BaseGameView gameView, ItemBoxSingleView view, ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        // Only an emptied pot sends its old value flying.
        if (data.newItemCount == 0)
        {
            Audio.AudioTrigger.PlaySound("coin_many");
            // The loot flies on the screen, so the pot's place in the world is converted by the
            // camera. Without a camera nothing flies, but the pot is still redrawn.
            if (gameView.GetSubView<CameraSubView>()?.targetCamera is { } camera)
                LootGainSubView.instance?.FlyUpLoot(game, gameView, new LootChest(view.ItemBoxDef.specType, data.oldValue), camera.WorldToScreen(view.Transform.Position));
        }
        Tween.Punch(view.Transform, 0.15f, 0.4f);
        view.UiItemBoxView!.Show(view, data.newValue);
    }
}
