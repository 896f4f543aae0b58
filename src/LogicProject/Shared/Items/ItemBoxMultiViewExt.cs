using System.Numerics;
using Lantern;
using Tolvane.Audio;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of the till: a stack of coins, which fly up when they are counted.</summary>
public static class ItemBoxMultiViewExt
{
    private const float TipGap = 0.07f, HandHeight = 0.7f;
    private const int FlyingOrder = 27;

    /// <summary>
    /// Minimum time between two sparkles on the till. In a busy garden, tips come so often that a sparkle for each would hide Mama Bear.
    /// </summary>
    private const double GlitterPauseSec = 6;

    private static double nextGlitter;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) => Show(game, view, 0, IdleNum.zero);

    public static void OnClicked(GardenGame game, GardenGameView gameView, ItemBoxMultiView view) =>
        gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef!.itemBoxId));

    public static void OnModelEventItemBoxUpdated(GardenGame game, GardenGameView gameView, ItemBoxMultiView view,
        ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        if (data.newItemCount > data.oldItemCount)
        {
            Throw(game, gameView, view, data.fromWorldPos);
            return;
        }
        gameView.PlayAt(view.Transform.Position, "coin_many");
        (view.UiItemBoxView as UIItemBoxMultiView)?.ShowOverflow(0);
        if (data.newItemCount < data.oldItemCount)
        {
            Vector3 top = new(view.GetPositionInWorldSpace() + new Vector2(0.1f, 0.35f), 0);
            LootChest coins = LootChest.ChestGold(new IdleNum(data.oldItemCount));
            if (data.oldValue.isZero)
                AwayGoldSign.Collect(top, game, gameView, coins);
            else
            {
                gameView.gainPool?.Get<FlyingLootLabelView>()?.Initialize(game, gameView, top, LootChest.ChestGold(data.oldValue));
                LootGain.FlyFromWorld(top, game, gameView, coins);
            }
        }
        Show(game, view, data.newItemCount, data.newValue);
    }

    /// <summary>
    /// Called when one more gardener waits at the full till. Animates the "Full" sign, and shows a coin beside the sum for each gardener in
    /// the line.
    /// </summary>
    public static void OnModelEventItemBoxOverflow(GardenGame game, GardenGameView gameView, ItemBoxMultiView view,
        ModelEventItemBoxOverflowData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        Tween.Punch(view.fullSign!, 0.2f, 0.5f);
        (view.UiItemBoxView as UIItemBoxMultiView)?.ShowOverflow(Till.CountWaiting(game));
    }

    /// <summary>
    /// Lets the coins of a tip fly in one after the other. The last one sparkles when it lands, unless another tip sparkled a few seconds
    /// ago.
    /// </summary>
    public static void OnModelEventItemBoxMultiDrop(GardenGame game, GardenGameView gameView, ItemBoxMultiView view,
        ModelEventItemBoxMultiDropData data)
    {
        Vector3 from = data.fromWorldPos with { Y = data.fromWorldPos.Y + HandHeight };
        for (int i = 0; i < data.toRoomPosList.Count; i++)
        {
            Vector3 to = new(data.toRoomPosList[i], 0);
            bool isLast = i == data.toRoomPosList.Count - 1;
            Throw(gameView, view, from, to, () =>
            {
                if (!isLast || Clock.Time < nextGlitter)
                    return;
                nextGlitter = Clock.Time + GlitterPauseSec;
                GardenEffects.Play(gameView, GardenEffects.Sparkle, to);
            }, i * TipGap);
        }
    }

    /// <summary>
    /// Lets a gardener's coin fly to the till, and updates the till when it lands. The till's content is read only then, because Mama Bear
    /// may have counted it during the flight.
    /// </summary>
    private static void Throw(GardenGame game, GardenGameView gameView, ItemBoxMultiView view, Vector2 from) =>
        Throw(gameView, view, new(from.X, from.Y + HandHeight, 0), view.origin!.TransformPoint(PlaceOf(view, view.ItemViews.Count)), () =>
        {
            gameView.PlayAt(view.Transform.Position, "till");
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

    private static Vector3 PlaceOf(ItemBoxMultiView view, int place) =>
        new(view.colDelta * (place % view.columns) + view.stackDelta * (place / view.columns), 0);
}
