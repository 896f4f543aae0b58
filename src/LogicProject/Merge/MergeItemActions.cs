using Lantern;

namespace Tolvane.Merrowdale.Merge;

/// <summary>The player's actions on a single item of the merge board, with their prices and rewards.</summary>
internal static class MergeItemActions
{
    /// <summary>Gems for each minute by which the player shortens a generator's cooldown.</summary>
    private const int GemsPerMinute = 2;

    internal const string BubbleTea = "MergeBubble";

    internal static LootChest CatchPrice(MergeItem item) => Gems(MBItemTemplate.GetById(item.templateId)?.bubbleCost ?? 1);

    internal static LootChest HurryPrice(MergeGenItem item) =>
        Gems(Math.Max(1, (int)Math.Ceiling((item.cdUntil - ServerTime.Unix) / 60.0) * GemsPerMinute));

    internal static LootChest? EvolvePrice(HouseGame game, MergeItem item) =>
        MBItemTemplate.GetById(item.templateId) is MBEvolveItemTemplate template
            ? Gems(template.GetEvolveGemCost(game.mergeEventManager.GetEvoSeriesUseTimes(template.mbSeriesId)))
            : null;

    internal static void Sell(HouseGame game, MergeItem item)
    {
        if (!IsThere(game, item) || MBItemTemplate.GetById(item.templateId) is not { orderValue: > 0 } template)
            return;
        MergeTable.Remove(game, item, "sell");
        game.ModifyResourceCount(SpecType.MergeCoinMagicSchool, new IdleNum(template.GetSellValue()), AnalyticsSource.Merge_SellItem,
            item.templateId);
    }

    internal static void Claim(HouseGame game, MergeItem item)
    {
        if (!IsThere(game, item) || MBItemTemplate.GetById(item.templateId) is not MBLootItemTemplate { drop: { } drop })
            return;
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(item.uuid);
        MergeTable.Remove(game, item, "claim");
        game.GrantLoot(drop, AnalyticsSource.Merge_LootDrop, item.templateId);
        game.ModelEventMergeBoardLootGain.Invoke(EventDataPool.instance.GetModelEventMergeBoardLootGainData(cell.X, cell.Y, drop));
    }

    /// <summary>
    /// Called when the school ends: completes the orders that are ready, then removes rewards and dishes from the board. Returns the
    /// rewards, and the coins for which the dishes could have been sold.
    /// </summary>
    internal static LootChest[] TakePresents(HouseGame game)
    {
        foreach (MergeOrder ready in game.mergeEventManager.orders.orders.FindAll(OrderRules.IsReady))
            OrderRules.Complete(game, ready.orderId);
        List<LootChest> presents = [];
        foreach (MergeItem item in game.mergeEventManager.board.GetAll().ToArray())
            if (item.status == MergeItemStatus.None && WorthOf(item) is { } worth)
            {
                presents.Add(worth);
                MergeTable.Remove(game, item, "claim");
            }
        return Endings.UnclaimedRewards.Together(presents);
    }

    private static LootChest? WorthOf(MergeItem item) => MBItemTemplate.GetById(item.templateId) switch
    {
        MBLootItemTemplate { drop: { } drop } => drop,
        { orderValue: > 0 } dish => new LootChest(SpecType.MergeCoinMagicSchool, new IdleNum(dish.GetSellValue())),
        _ => null,
    };

    internal static void Delete(HouseGame game, MergeItem item)
    {
        if (!IsThere(game, item))
            return;
        if (item.status == MergeItemStatus.Bubble)
            MergeHouseAISubControllerExt.Burst(game, item);
        else if (MBItemTemplate.GetById(item.templateId)?.isCanDel == true)
            MergeTable.Remove(game, item, "delete");
    }

    internal static void Evolve(HouseGame game, MergeItem item)
    {
        if (!IsThere(game, item) || EvolvePrice(game, item) is not { } price
            || MBItemSeriesTemplate.GetById(MBItemTemplate.GetById(item.templateId)!.mbSeriesId) is not { } series
            || series.IsFinalItem(item.templateId) || !Pay(game, price, AnalyticsSource.Merge_Evolve))
            return;
        game.mergeEventManager.IncEvoSeriesUseTimes(series.templateId);
        Replace(game, item, series.mbItemIds[series.GetItemIndex(item.templateId) + 1], isSelected: true);
    }

    /// <summary>
    /// Opens a bubble for gems. Its item isn't selected: otherwise, the button that sells it would appear where the player has just paid.
    /// </summary>
    internal static void Catch(HouseGame game, MergeItem item)
    {
        if (IsThere(game, item) && item.status == MergeItemStatus.Bubble && Pay(game, CatchPrice(item), AnalyticsSource.Merge_UnlockBubble))
            Replace(game, item, item.templateId, isSelected: false);
    }

    /// <summary>
    /// Opens a bubble after a tea break. If it has expired during the break, the player still gets its item, in the queue of items that
    /// wait for a free cell on the board.
    /// </summary>
    internal static void CatchWithTea(HouseGame game, MergeItem item)
    {
        if (IsThere(game, item) && item.status == MergeItemStatus.Bubble)
            Core.GameModes.instance!.houseGameAI.WatchAd?.Invoke(BubbleTea, state =>
            {
                if (state != AdViewState.Success)
                    return;
                if (IsThere(game, item))
                    Replace(game, item, item.templateId, isSelected: false);
                else
                    game.GrantLoot(LootChest.ChestMergeItem(item.templateId), AnalyticsSource.Merge_UnlockBubble);
            });
    }

    internal static void Hurry(HouseGame game, MergeGenItem item)
    {
        if (IsThere(game, item) && item.charges == 0 && Pay(game, HurryPrice(item), AnalyticsSource.Merge_ResetGenerator))
            MergeTable.Refill(game, item);
    }

    private static void Replace(HouseGame game, MergeItem item, string itemId, bool isSelected)
    {
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(item.uuid);
        MergeTable.Remove(game, item, "replace");
        MergeTable.Put(game, new MergeSpawnContextBoard(cell), itemId, isSelected: isSelected);
    }

    /// <summary>Whether the item is still on the board. A second click may arrive after the item was removed.</summary>
    private static bool IsThere(HouseGame game, MergeItem item) => game.mergeEventManager.board.GetBoardItemByUuid(item.uuid) == item;

    private static bool Pay(HouseGame game, LootChest price, AnalyticsSource source)
    {
        if (!game.IsHaveEnough(price))
            return false;
        game.ConsumeCost(price, source);
        return true;
    }

    private static LootChest Gems(int count) => new(SpecType.Gems, new IdleNum(count));
}
