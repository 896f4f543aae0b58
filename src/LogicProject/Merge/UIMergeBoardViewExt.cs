/*
 * Keeps one pooled view per item in ItemViews, keyed by the item's ID, and converts between board
 * cells and positions. Initialize adds the items already on the board, and the model event
 * handlers then find the affected view by ID and move or redraw it. Selection goes through Select,
 * which stores the ID, places the frame and informs listeners; ID 0 means that nothing is
 * selected. Hint runs on its own timer, which OnFirstUpdate starts.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Merge;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of the merge board: places its items, keeps the selection, and gives hints when the player does nothing.</summary>
public static class UIMergeBoardViewExt
{
    private const float CellSize = 136, HintAfterSec = 6;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeBoardView view, MergeBoard board, string eventId)
    {
        Vector2Int size = board.GetDimensions();
        // Must be set before items are added, because Spot uses it to centre the board.
        view.GridSize = new Vector2(size.X, size.Y);
        foreach (MergeItem item in board.GetAll())
            Add(view, item, null);
        Select(view, 0);
    }

    public static void OnFirstUpdate(HouseGame game, HouseGameView gameView, UIMergeBoardView view)
    {
        view.onItemPress += _ => view.LastInteractTime = Clock.UnscaledTime;
        // A tap on an empty cell clears the selection.
        view.GetComponent<UIButton>()?.onClick.AddListener(() => Select(view, 0));
        // Starts the idle time now, so that the first hint waits the full six seconds.
        view.LastInteractTime = Clock.UnscaledTime;
        view.CallLater(() => Hint(view), HintAfterSec);
    }

    /// <summary>
    /// If the player does nothing for some seconds, animates two items that can be merged or, if there are none, a generator that is ready.
    /// </summary>
    private static void Hint(UIMergeBoardView view)
    {
        // The check repeats every 3 seconds and needs 6 seconds without a press, so a hint comes
        // about 6 to 9 seconds after the last one. Hinting doesn't reset the time, so it repeats
        // until the player presses an item.
        if (view.Board is { } board && Clock.UnscaledTime - view.LastInteractTime >= HintAfterSec)
            foreach (MergeItem item in FindPair(board) is var (one, other)
                ? [one, other]
                : board.GetAll().Where(static i => i is MergeGenItem { status: MergeItemStatus.None, charges: > 0 }).Take(1))
                if (view.ItemViews.GetValueOrDefault(item.uuid) is { IsDragging: false } shown)
                    Tween.Punch(shown.iconRndr!.Transform, 0.22f, 0.8f);
        view.CallLater(() => Hint(view), HintAfterSec / 2);
    }

    /// <summary>
    /// Compares items in both orders and stops at the first match. Without a match, 40 items take
    /// 1600 calls of MergeTable.Next.
    /// </summary>
    private static (MergeItem One, MergeItem Other)? FindPair(MergeBoard board)
    {
        foreach (MergeItem one in board.GetAll())
            foreach (MergeItem other in board.GetAll())
                if (MergeTable.Next(one, other) != null)
                    return (one, other);
        return null;
    }

    public static void Unload(HouseGame game, HouseGameView gameView, UIMergeBoardView view)
    {
        view.itemViewPool?.ReleaseAll();
        view.ItemViews.Clear();
        // Set directly instead of through Select, so listeners aren't called while the view is
        // being unloaded.
        view.SelectedItem = 0;
    }

    public static void OnModelEventMergeMoveItem(HouseGame game, HouseGameView gameView, UIMergeBoardView view,
        ModelEventMergeMoveItemData data)
    {
        // A dragged item stays with the pointer; OnEndDrag sends it home later.
        if (view.ItemViews.GetValueOrDefault(data.item.uuid) is { IsDragging: false } item)
            UIMergeBoardItemViewExt.GoHome(item);
    }

    public static void OnModelEventMergeGenCdRefreshed(HouseGame game, HouseGameView gameView, UIMergeBoardView view,
        ModelEventMergeGenCdRefreshedData data)
    {
        if (view.ItemViews.GetValueOrDefault(data.uuid) is not { } item)
            return;
        UIMergeBoardItemViewExt.Show(item, view.Board!.GetBoardItemByUuid(data.uuid)!, isGameStart: false);
        // Repeats the selection so that listeners also see the refreshed generator.
        if (view.SelectedItem == data.uuid)
            Select(view, data.uuid);
    }

    internal static void Add(UIMergeBoardView view, MergeItem item, MergeSpawnContext? from)
    {
        // An item that already has a view is skipped before the pool is asked, so no second view
        // is taken for it.
        if (view.ItemViews.ContainsKey(item.uuid) || view.itemViewPool?.Get<UIMergeBoardItemView>() is not { } shown)
            return;
        view.ItemViews[item.uuid] = shown;
        shown.Initialize(view, item, from);
        // MarkWanted only reaches views that exist when it runs, so a new view needs its mark
        // here.
        Mark(view, item, shown);
    }

    internal static void Select(UIMergeBoardView view, uint uuid)
    {
        // PlaceFrame reads this field, so it has to be set first.
        view.SelectedItem = uuid;
        PlaceFrame(view);
        view.onItemSelect?.Invoke(uuid);
    }

    internal static void PlaceFrame(UIMergeBoardView view)
    {
        Vector2Int cell = view.Board?.GetItemCoordinate(view.SelectedItem) ?? default;
        // A negative X means that the item has no cell on the board, so the frame is hidden.
        bool isShown = view.SelectedItem != 0 && cell.X >= 0;
        view.selectBox?.GameObject.SetActive(isShown);
        if (isShown)
            view.selectBox?.AnchoredPosition = Spot(view, cell);
    }

    /// <summary>Position of a cell's centre, relative to the centre of the board.</summary>
    internal static Vector2 Spot(UIMergeBoardView view, Vector2Int cell) =>
        new((cell.X - (view.GridSize.X - 1) / 2) * CellSize, ((view.GridSize.Y - 1) / 2 - cell.Y) * CellSize);

    internal static Vector3 WorldSpot(UIMergeBoardView view, Vector2Int cell) =>
        view.boardParent!.TransformPoint(new Vector3(Spot(view, cell), 0));

    /// <summary>
    /// Reverses Spot. On a board 7 cells wide, column 0 has its centre at (0 - 3) * 136 = -408, and
    /// -408 / 136 + 3.5 = 0.5 rounds down to 0. Floor matters left of the board: -477 gives about
    /// -0.007 and thus column -1, where a plain cast would give 0. The result isn't limited to the
    /// board.
    /// </summary>
    internal static Vector2Int CellAt(UIMergeBoardView view, Vector3 world)
    {
        Vector3 local = view.boardParent!.InverseTransformPoint(world);
        return new Vector2Int((int)MathF.Floor(local.X / CellSize + view.GridSize.X / 2),
            (int)MathF.Floor(view.GridSize.Y / 2 - local.Y / CellSize));
    }

    internal static void MarkWanted(UIMergeBoardView view)
    {
        foreach ((uint uuid, UIMergeBoardItemView shown) in view.ItemViews)
            if (view.Board?.GetBoardItemByUuid(uuid) is { } item)
                Mark(view, item, shown);
    }

    /// <summary>Marks the item green if an order needs it.</summary>
    private static void Mark(UIMergeBoardView view, MergeItem item, UIMergeBoardItemView shown)
    {
        // Uses the same status condition as OrderRules.Served, so parcels, tied items and bubbles
        // stay unmarked even if an order asks for that item.
        shown.IsCompleteOrder = item.status == MergeItemStatus.None && view.Game!.mergeEventManager.orders.IsNeedItem(item.templateId);
        foreach (GameObject mark in shown.completePanels)
            mark.SetActive(shown.IsCompleteOrder);
    }
}
