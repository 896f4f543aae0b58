using Lantern;

namespace Tolvane.Merrowdale.Merge;

/// <summary>All changes to the merge board. Each of them sends an event for the views and updates the orders.</summary>
internal static class MergeTable
{
    internal const int BubbleSec = 60;

    private const string Ending = "MBItemTemplate";

    /// <summary>
    /// MergesBetweenBubbles: lowest number of merges between two bubbles. BubblesInAWhile: highest number of bubbles until
    /// <see cref="MergeBubbleData"/> resets their count. LowestInBubble: lowest index in its series that an item in a bubble can have.
    /// </summary>
    private const int MergesBetweenBubbles = 7, BubblesInAWhile = 12, LowestInBubble = 2;
    private const float BubbleChance = 0.25f;

    /// <summary>
    /// Layout of a new board, with a letter for each item (see `named`). Upper case: hidden in a parcel. Lower case: visible, but locked.
    /// Digits: ready for use.
    /// </summary>
    private static readonly string[] firstLayout =
    [
        "JRGRTRJ",
        "DCWBLCD",
        "BSflsSB",
        "Fs1.2fL",
        "Sl...sF",
        "Lf...lS",
        "BWslfWB",
        "KJTCTJK",
    ];

    private static readonly Dictionary<char, string> named = new()
    {
        ['1'] = "Crate",
        ['2'] = "TeaTable",
        ['C'] = "Crate",
        ['G'] = "TeaTable",
        ['F'] = "Flour",
        ['D'] = "Dough",
        ['R'] = "Roll",
        ['T'] = "Tart",
        ['S'] = "Berry",
        ['B'] = "Bowl",
        ['J'] = "Jar",
        ['L'] = "TeaLeaf",
        ['W'] = "TeaBag",
        ['K'] = "ManyCoins",
    };

    internal static string Id(string name) => name + Ending;

    internal static void LayOut(HouseGame game)
    {
        MergeBoard board = game.mergeEventManager.board;
        board.SetBoard([.. firstLayout.Select(static row => new MergeItem?[row.Length])]);
        for (int y = 0; y < firstLayout.Length; y++)
            for (int x = 0; x < firstLayout[y].Length; x++)
                if (named.TryGetValue(char.ToUpperInvariant(firstLayout[y][x]), out string? name))
                    Put(game, new MergeSpawnContextInitialization(x, y), Id(name), firstLayout[y][x] switch
                    {
                        >= 'A' and <= 'Z' => MergeItemStatus.Locked,
                        >= 'a' and <= 'z' => MergeItemStatus.LockedVisible,
                        _ => MergeItemStatus.None,
                    });
    }

    internal static MergeItem CreateNewItemOnly(HouseGame game, string itemId, MergeItemStatus status)
    {
        MBItemTemplate template = MBItemTemplate.GetById(itemId)
            ?? throw new ArgumentException($"[MergeTable] There is no item \"{itemId}\"");
        MergeItem item = status == MergeItemStatus.Bubble
            ? new MergeBubbleItem { idleTimer = IdleTimer.Create(ServerTime.Unix + BubbleSec, BubbleSec) }
            : template is MBGenItemTemplate generator ? new MergeGenItem { charges = generator.charges }
            : new MergeItem();
        (item.uuid, item.templateId, item.status) = (++game.mergeEventManager.itemUUID, itemId, status);
        return item;
    }

    internal static MergeItem Put(HouseGame game, MergeSpawnContextBoard place, string itemId,
        MergeItemStatus status = MergeItemStatus.None, bool isSelected = false)
    {
        MergeBoard board = game.mergeEventManager.board;
        MergeItem item = CreateNewItemOnly(game, itemId, status);
        board.SetBoardItem(place.toBoardPos.X, place.toBoardPos.Y, item);
        board.RegisterMergeItem(item);
        if (status == MergeItemStatus.None)
        {
            game.mergeEventManager.SetAsSeen(itemId);
            game.mergeEventManager.orders.orderItemGen.OnItemCreatedOrQueued(itemId);
        }
        if (place is MergeSpawnContextBoardToBoard way)
            game.ModelEventMergeSpawnItem.Invoke(EventDataPool.instance.GetModelEventMergeSpawnItemData(item, way));
        else
            game.ModelEventMergeCreateItem.Invoke(EventDataPool.instance.GetModelEventMergeCreateItemData(item, place, isSelected));
        OrderRules.Check(game);
        return item;
    }

    internal static void Remove(HouseGame game, MergeItem item, string why)
    {
        MergeBoard board = game.mergeEventManager.board;
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        if (cell.X < 0)
            return;
        board.SetBoardItem(cell.X, cell.Y, null);
        board.UnregisterMergeItem(item);
        game.mergeEventManager.statsTracker.ModStat(why, 1);
        game.ModelEventMergeDeleteItem.Invoke(EventDataPool.instance.GetModelEventMergeDeleteItemData(cell.X, cell.Y, item, why));
        OrderRules.Check(game);
    }

    /// <summary>
    /// Drops an item on a cell. It is merged with an equal item there, or swaps places with another one if both can be moved.
    /// </summary>
    internal static void Drop(HouseGame game, MergeItem item, Vector2Int to)
    {
        MergeBoard board = game.mergeEventManager.board;
        Vector2Int from = board.GetItemCoordinate(item.uuid);
        if (from.X < 0 || from == to || board.IsOutOfBound(to.X, to.Y))
            return;
        MergeItem? there = board.GetBoardItem(to.X, to.Y);
        if (there != null && Next(item, there) is { } next)
            Merge(game, item, there, to, next);
        else if (there == null || there.status.IsDraggable())
        {
            board.SetBoardItem(from.X, from.Y, there);
            board.SetBoardItem(to.X, to.Y, item);
            Tell(game, from, to, item);
            if (there != null)
                Tell(game, to, from, there);
        }
    }

    /// <summary>Returns the item that two equal items are merged into; null if they can't be merged.</summary>
    internal static string? Next(MergeItem item, MergeItem other) =>
        item.templateId == other.templateId && item.uuid != other.uuid && item.status == MergeItemStatus.None && other.status.IsMergable()
        && MBItemSeriesTemplate.GetById(MBItemTemplate.GetById(item.templateId)?.mbSeriesId) is { } series
            ? series.mbItemIds.ElementAtOrDefault(series.GetItemIndex(item.templateId) + 1)
            : null;

    /// <summary>
    /// Takes the next item out of a generator into the nearest free cell. If the board is full or the player has no spoons (the school's
    /// energy), returns the localisation key of a message.
    /// </summary>
    internal static string? Bring(HouseGame game, int x, int y)
    {
        MergeEventManager school = game.mergeEventManager;
        if (school.board.GetBoardItem(x, y) is not MergeGenItem { status: MergeItemStatus.None, charges: > 0 } generator
            || MBItemTemplate.GetById(generator.templateId) is not MBGenItemTemplate template)
            return null;
        Vector2Int free = school.board.FindClosestVacantLoc(game, new Vector2Int(x, y));
        if (free.X < 0)
            return "Merge/Full";
        if (template.isCostEnergy && school.GetEnergy() < 1)
            return "Merge/NoSpoons";
        if (template.isCostEnergy)
            school.ModifyEnergy(-1);
        if (--generator.charges == 0)
            generator.cdUntil = ServerTime.Unix + template.cdSec;
        Put(game, new MergeSpawnContextBoardToBoard(new Vector2Int(x, y), free), Draw(game, generator, template));
        if (generator.charges == 0 && template.isConsumed)
            Remove(game, generator, "used");
        else if (generator.charges == 0)
            TellRest(game, generator);
        return null;
    }

    /// <param name="fromScreen">The item's position on the screen while it waited; null if it wasn't visible.</param>
    internal static void QueuePopFirstItemToCreateOnBoard(HouseGame game, System.Numerics.Vector2? fromScreen = null)
    {
        MergeEventManager school = game.mergeEventManager;
        if (school.PeekFirstItem() == null)
            return;
        Vector2Int size = school.board.GetDimensions(), middle = new(size.X / 2, size.Y / 2),
            // The search looks only at the cells around its start.
            free = school.board.GetBoardItem(middle.X, middle.Y) == null ? middle : school.board.FindClosestVacantLoc(game, middle);
        if (free.X < 0)
            View.Panel.Say("Merge/Full");
        else
            Put(game, fromScreen is { } from ? new MergeSpawnContextScreenToBoard(from, free) : new MergeSpawnContextBoard(free),
                school.QueuePopFirstItem()!);
    }

    internal static void SetStatus(HouseGame game, MergeItem item, MergeItemStatus status)
    {
        MergeItemStatus old = item.status;
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(item.uuid);
        item.status = status;
        game.ModelEventMergeItemStatusChanged.Invoke(
            EventDataPool.instance.GetModelEventMergeItemStatusChangedData(cell.X, cell.Y, item.uuid, old, status));
    }

    internal static void Refill(HouseGame game, MergeGenItem generator)
    {
        (generator.charges, generator.cdUntil) = (((MBGenItemTemplate)MBItemTemplate.GetById(generator.templateId)!).charges, 0);
        TellRest(game, generator);
    }

    /// <summary>Sends the event that a generator's cooldown has started or ended.</summary>
    private static void TellRest(HouseGame game, MergeGenItem generator)
    {
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(generator.uuid);
        game.ModelEventMergeGenCdRefreshed.Invoke(
            EventDataPool.instance.GetModelEventMergeGenCdRefreshedData(cell.X, cell.Y, generator));
    }

    private static void Merge(HouseGame game, MergeItem item, MergeItem there, Vector2Int at, string next)
    {
        Remove(game, item, "merge");
        Remove(game, there, "merge");
        Put(game, new MergeSpawnContextBoard(at), next, isSelected: true);
        foreach (Vector2Int side in (ReadOnlySpan<Vector2Int>)[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)])
            if (game.mergeEventManager.board.GetBoardItem(at.X + side.X, at.Y + side.Y) is { status: MergeItemStatus.Locked } parcel)
                SetStatus(game, parcel, MergeItemStatus.LockedVisible);
        MaybeBubble(game, at, next);
    }

    /// <summary>By chance, adds a second copy of the merged item in a bubble. Opening the bubble costs gems or a tea break.</summary>
    private static void MaybeBubble(HouseGame game, Vector2Int at, string itemId)
    {
        MergeBubbleData bubbles = game.mergeEventManager.bubbles;
        bubbles.OnMergeItem();
        if (bubbles.GetMergesSinceLastBubble() < MergesBetweenBubbles || bubbles.GetBubblesSinceReset() >= BubblesInAWhile
            || game.rng.Range(0f, 1f) > BubbleChance
            || MBItemTemplate.GetById(itemId) is not { } template
            || MBItemSeriesTemplate.GetById(template.mbSeriesId)!.GetItemIndex(itemId) < LowestInBubble)
            return;
        Vector2Int free = game.mergeEventManager.board.FindClosestVacantLoc(game, at);
        if (free.X < 0)
            return;
        bubbles.OnSpawnBubble();
        Put(game, new MergeSpawnContextBoardToBoard(at, free), itemId, MergeItemStatus.Bubble);
    }

    /// <summary>
    /// Returns the generator's next item. Items come from a saved, shuffled set that contains each of them as often as its odds say, so
    /// that no player has bad luck for long.
    /// </summary>
    private static string Draw(HouseGame game, MergeGenItem generator, MBGenItemTemplate template)
    {
        string[]? set = generator.loots?.Split(' ');
        if (set == null || ++generator.lootIndex >= set.Length)
        {
            List<string> fresh = [.. template.otherItemChances.SelectMany(static other =>
                Enumerable.Repeat(other.itemTemplateId, (int)other.GetExpectedValue()))];
            while (fresh.Count < template.spawnItemsInSet)
                fresh.Add(template.spawnFillerItemId);
            ArrayUtil.ShuffleList(fresh, game.rng);
            set = [.. fresh];
            (generator.loots, generator.lootIndex) = (string.Join(' ', set), 0);
        }
        return set[generator.lootIndex];
    }

    private static void Tell(HouseGame game, Vector2Int from, Vector2Int to, MergeItem item) =>
        game.ModelEventMergeMoveItem.Invoke(EventDataPool.instance.GetModelEventMergeMoveItemData(from.X, from.Y, to.X, to.Y, item));
}
