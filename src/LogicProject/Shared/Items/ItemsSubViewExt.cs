using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.View;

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

    public static ItemView? CreateItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, Item item)
    {
        if (ItemTemplate.GetItemById(item.templateId)?.viewPrefab?.GetPrefab<ItemView>() is not { } template || gameView.GetSubView<RoomSubView>()?.GetRoomView(item.roomTemplateId ?? "") is not { } room)
            return null;
        ItemView view = GameObject.Instantiate(template, room.Transform);
        subView.ItemViews[item.instanceId] = view;
        view.ViewEventItemPressed = data => subView.ViewEventItemPressed?.Invoke(data);
        view.Initialize(game, gameView, room, item);
        return view;
    }

    public static void RemoveItemView(BaseGame game, BaseGameView gameView, ItemsSubView subView, long itemInstanceId)
    {
        if (subView.ItemViews.Remove(itemInstanceId, out ItemView? view))
            GameObject.Destroy(view.GameObject);
    }

    /// <summary>Lets something fly in a bow to a place of the world.</summary>
    internal static void Drop(BaseGameView gameView, GameObject thing, Vector3 from, Vector3 to, Action onLanded, float delay = 0)
    {
        ItemsSubView subView = gameView.GetSubView<ItemsSubView>()!;
        ItemDropCurve way = subView.dropCurvePool!.Get<ItemDropCurve>()!;
        way.Lead(from, to, subView.dropMidPtHeight);
        float length = way.curve!.Length, sec = length / Math.Clamp(length * subView.dropSpeedMult, subView.dropSpeedMin, subView.dropSpeedMax);
        thing.Transform.Position = from;
        // The way outlives a thing that is picked up in the air.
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

/// <summary>Crates thump down from above; coins hop out of the nearest planter.</summary>
public static class ItemViewExt
{
    private const float FallSec = 0.45f, CrateHeight = 1.5f, PlanterHeight = 0.45f;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemView view)
    {
        Vector3 place = view.Transform.LocalPosition;
        if (view.Item!.groupId == Festival.FestivalTokens.Group)
            view.spriteRenderer!.Sprite = view.Item.chest!.specType.GetSpriteAsset();
        if (view.Item!.templateId == ItemTemplate.Crate)
        {
            view.Transform.LocalPosition = place with { Y = place.Y + CrateHeight };
            Tween.Move(view.Transform, place, FallSec, Ease.InQuad, () =>
            {
                GardenEffects.Play(gameView, GardenEffects.Dust, view.Transform.Position);
                Tween.Punch(view.Transform, 0.12f, 0.4f);
            });
            return;
        }
        Vector3 planter = new(GardenPlaces.X(GardenPlaces.Planters[GardenPlaces.NearestPlanter(place.X)]), place.Y + PlanterHeight, 0);
        ItemsSubViewExt.Drop(gameView, view.GameObject, view.Transform.Parent!.TransformPoint(planter), view.Transform.Position, () =>
        {
            Tween.Punch(view.Transform, 0.2f, 0.3f);
            SayWorth(game, gameView, view);
        });
    }

    private static void SayWorth(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (ItemTemplate.GetItemById(view.TemplateId)?.uiPrefab?.GetPrefab<UIItemView>() is not { } template)
            return;
        UIItemView worth = view.UiView = GameObject.Instantiate(template, view.Transform.Parent!);
        worth.Initialize(game, gameView, view.Item, view);
        worth.PlayAnim();
        worth.StartRoutine(LeaveWhenSaid(worth));
    }

    private static IEnumerator LeaveWhenSaid(UIItemView worth)
    {
        // The first frame begins to say it.
        yield return null;
        yield return worth.WaitForAnimationDone();
        GameObject.Destroy(worth.GameObject);
    }

    public static void OnPressed(BaseGame game, BaseGameView gameView, ItemView view) =>
        view.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(view.Item!.instanceId));

    public static void OnUnload(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (view.UiView.IsAlive())
            GameObject.Destroy(view.UiView.GameObject);
    }
}

/// <summary>The till: a stack of coins that flies up when it is counted.</summary>
public static class ItemBoxMultiViewExt
{
    private const float TipGap = 0.07f, HandHeight = 0.7f;
    private const int FlyingOrder = 27;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) => Show(game, view, 0, IdleNum.zero);

    public static void OnClicked(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        if (data.newItemCount > data.oldItemCount)
        {
            Throw(game, gameView, view, data.fromWorldPos);
            return;
        }
        Audio.AudioTrigger.PlaySound("coin_many");
        (view.UiItemBoxView as UIItemBoxMultiView)?.ShowOverflow(0);
        if (data.newItemCount < data.oldItemCount)
        {
            Vector2 top = view.GetPositionInWorldSpace() + new Vector2(0.1f, 0.35f);
            FlyingLootLabelView.Show(gameView.gainPool, game, LootChest.ChestGold(data.oldValue), new(top, 0));
            LootGain.FlyFromWorld(new(top, 0), game, gameView, LootChest.ChestGold(new IdleNum(data.oldItemCount)));
        }
        Show(game, view, data.newItemCount, data.newValue);
    }

    /// <summary>One more stands before a full till: the sign says it once more, and their coins are seen beside the sum.</summary>
    public static void OnModelEventItemBoxOverflow(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxOverflowData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        Tween.Punch(view.fullSign!, 0.2f, 0.5f);
        (view.UiItemBoxView as UIItemBoxMultiView)?.ShowOverflow(Till.CountWaiting(game));
    }

    /// <summary>The guests' coins fly in one after the other, and the last one glitters.</summary>
    public static void OnModelEventItemBoxMultiDrop(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, ModelEventItemBoxMultiDropData data)
    {
        Vector3 from = data.fromWorldPos with { Y = data.fromWorldPos.Y + HandHeight };
        for (int i = 0; i < data.toRoomPosList.Count; i++)
        {
            Vector3 to = new(data.toRoomPosList[i], 0);
            bool isLast = i == data.toRoomPosList.Count - 1;
            Throw(gameView, view, from, to, () =>
            {
                if (isLast)
                    GardenEffects.Play(gameView, GardenEffects.Sparkle, to);
            }, i * TipGap);
        }
    }

    /// <summary>A gardener's coin. By the time it lands, Mama Bear may have counted it already.</summary>
    private static void Throw(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, Vector2 from) =>
        Throw(gameView, view, new(from.X, from.Y + HandHeight, 0), view.origin!.TransformPoint(PlaceOf(view, view.ItemViews.Count)), () =>
        {
            Audio.AudioTrigger.PlaySound("till");
            ItemBox box = Till.Box(game);
            Show(game, view, box.numItems, box.totalItemValue);
        });

    private static void Throw(BaseGameView gameView, ItemBoxMultiView view, Vector3 from, Vector3 to, Action onLanded, float delay = 0)
    {
        GameObject coin = view.itemPool!.Get()!;
        coin.GetComponent<SpriteRenderer>()!.SortingOrder = FlyingOrder;
        ItemsSubViewExt.Drop(gameView, coin, from, to, () =>
        {
            view.itemPool.Release(coin);
            onLanded();
        }, delay);
    }

    private static void Show(GardenGame game, ItemBoxMultiView view, int count, IdleNum value)
    {
        view.UiItemBoxView!.Show(value);
        while (view.ItemViews.Count > count)
        {
            view.itemPool!.Release(view.ItemViews[^1]);
            view.ItemViews.RemoveAt(view.ItemViews.Count - 1);
        }
        while (view.ItemViews.Count < count && view.itemPool!.Get() is { } coin)
        {
            int place = view.ItemViews.Count;
            coin.Transform.SetParent(view.origin!, keepWorldPosition: false);
            coin.Transform.LocalPosition = PlaceOf(view, place);
            coin.GetComponent<SpriteRenderer>()!.SortingOrder = 14 + place / view.columns;
            view.ItemViews.Add(coin);
        }
        view.fullSign!.GameObject.SetActive(count >= game.GetItemBoxCapacity(view.ItemBoxDef!.itemBoxId));
    }

    private static Vector3 PlaceOf(ItemBoxMultiView view, int place) => new(view.colDelta * (place % view.columns) + view.stackDelta * (place / view.columns), 0);
}

/// <summary>A honey pot in the yard.</summary>
public static class ItemBoxSingleViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemBoxSingleView view) =>
        view.UiItemBoxView!.Show(game.GetItemBoxManager(view.ItemBoxDef!.itemBoxId)!.GetOrAddItemBox(view.ItemBoxDef.itemBoxId).totalItemValue);

    public static void OnClicked(BaseGame game, BaseGameView gameView, ItemBoxSingleView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(BaseGame game, BaseGameView gameView, ItemBoxSingleView view, ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        if (data.newItemCount == 0)
        {
            Audio.AudioTrigger.PlaySound("coin_many");
            if (gameView.GetSubView<CameraSubView>()?.targetCamera is { } camera)
                LootGainSubView.instance?.FlyUpLoot(game, gameView, new LootChest(view.ItemBoxDef.specType, data.oldValue), camera.WorldToScreen(view.Transform.Position));
        }
        Tween.Punch(view.Transform, 0.15f, 0.4f);
        view.UiItemBoxView!.Show(data.newValue);
    }
}
