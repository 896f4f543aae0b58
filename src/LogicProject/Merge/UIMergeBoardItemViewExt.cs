/*
 * Drives one item's view on the merge board, from its arrival to its return to the pool.
 * Initialize places the view and animates new items, while Show picks the picture and overlay from
 * the item's state. A tap ends in OnButtonRelease, which selects the item and lets a generator
 * spawn. A drag runs through OnBeginDrag, OnDrag and OnEndDrag, where MergeTable.Drop changes the
 * board first and GoHome then moves the view to whatever cell the board reports.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>An item on the merge board, which the player can tap and drag.</summary>
public static class UIMergeBoardItemViewExt
{
    /// <summary>
    /// Used for both the flight and the growth of a new item, so that the two end together.
    /// </summary>
    private const float FlySec = 0.28f;

    private static readonly TolAssetSprite parcel = new("merge/parcel");
    private static readonly TolAssetPrefab tied = new("merge/tied"), floating = new("merge/floating"), resting = new("merge/resting");

    public static void Initialize(UIMergeBoardView board, UIMergeBoardItemView view, MergeItem item, MergeSpawnContext? from)
    {
        view.Transform.SetParent(board.boardParent, keepWorldPosition: false);
        view.canvasGroup!.Alpha = 1;
        Show(view, item, isGameStart: from == null);
        Vector2Int cell = board.Board!.GetItemCoordinate(item.uuid);
        var rect = (RectTransform)view.Transform;
        // An item that comes from another cell starts there; all others start on their own cell.
        rect.AnchoredPosition = UIMergeBoardViewExt.Spot(board, from is MergeSpawnContextBoardToBoard way ? way.fromBoardPos : cell);
        // An item that comes from a screen position overrides the spot set above, but keeps its
        // depth. This must happen before GoHome, which takes the current position as the start of
        // the flight.
        if (from is MergeSpawnContextScreenToBoard { fromScreenPos: var waited }
            && board.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
            rect.Position = camera.ScreenToWorld(waited) with { Z = rect.Position.Z };
        if (from is MergeSpawnContextBoardToBoard or MergeSpawnContextScreenToBoard)
            GoHome(view);
        // Without a spawn context the item was already on the board when the view opened, so it
        // appears without animation.
        if (from == null)
            return;
        rect.LocalScale = new Vector3(0.3f);
        Tween.Scale(rect, 1, FlySec);
    }

    /// <summary>Shows the item, or a parcel if it is still hidden, and an overlay for its state.</summary>
    internal static void Show(UIMergeBoardItemView view, MergeItem item, bool isGameStart)
    {
        view.iconRndr!.SetAndUpdateSprite(item.status == MergeItemStatus.Locked
            ? parcel
            : MBItemTemplate.GetById(item.templateId)?.iconSprite);
        // A locked item gets no overlay because the parcel picture already replaces its icon. A
        // generator counts as resting only with status None and 0 charges; with 1 charge it falls
        // through to no overlay.
        TolAssetPrefab? over = item switch
        {
            { status: MergeItemStatus.LockedVisible } => tied,
            { status: MergeItemStatus.Bubble } => floating,
            MergeGenItem { status: MergeItemStatus.None, charges: 0 } => resting,
            _ => null,
        };
        // Show runs repeatedly on the same view, so the old overlays have to go before new ones
        // are attached.
        foreach (UIMergeItemAttachmentView old in view.ItemAttachments)
            old.DestroyRequest(isItemDestroying: false);
        view.ItemAttachments = over?.GetPrefab<UIMergeItemAttachmentView>() is { } template
            ? [GameObject.Instantiate(template, view.statusParent)]
            : [];
        foreach (UIMergeItemAttachmentView attached in view.ItemAttachments)
            attached.Initialize(view, isGameStart);
        view.onAttachmentsChanged?.Invoke(item.uuid);
    }

    public static void RequestDestroy(this UIMergeBoardItemView view, string context)
    {
        UIMergeBoardView board = view.BoardView!;
        board.ItemViews.Remove(view.ItemUUID);
        // Only merging and serving an order sparkle. The position is read before the view goes
        // back to the pool.
        if (context is "merge" or "order" && board.mergeVfxPool?.Get() is { } sparkle)
            sparkle.Transform.Position = view.Transform.Position;
        board.itemViewPool!.Release(view.GameObject);
    }

    public static void Unload(UIMergeBoardView board, UIMergeBoardItemView view)
    {
        foreach (UIMergeItemAttachmentView attached in view.ItemAttachments)
            attached.DestroyRequest(isItemDestroying: true);
        view.ItemAttachments = [];
        // Stops a flight that is still running, which would otherwise go on moving a view that no
        // longer belongs to this item.
        view.Way.Stop();
        view.IsDragging = false;
        view.iconRndr?.Unload();
    }

    public static void OnButtonPress(UIMergeBoardItemView view) => view.BoardView?.onItemPress?.Invoke(view.ItemUUID);

    /// <summary>
    /// Selects the tapped item; a generator also produces its next item. For a parcel, only shows a message that explains how to open it.
    /// </summary>
    public static void OnButtonRelease(UIMergeBoardItemView view)
    {
        if (view.BoardView is not { Board: { } table } board || table.GetBoardItemByUuid(view.ItemUUID) is not { } item)
            return;
        Tween.Punch(view.Transform, 0.1f, 0.25f);
        if (!item.status.IsSelectable())
        {
            Panel.Say("Merge/Parcel");
            return;
        }
        board.onItemRelease?.Invoke(item.uuid);
        UIMergeBoardViewExt.Select(board, item.uuid);
        if (item is not MergeGenItem { status: MergeItemStatus.None } generator)
            return;
        // The cell is looked up at the tap because SpawnItems takes coordinates, not an ID.
        Vector2Int cell = table.GetItemCoordinate(item.uuid);
        MergeHouseAISubControllerExt.SpawnItems(board.Game!, cell.X, cell.Y);
        // While charges remain the overlay stays as it is. If the tap used the last one, 1 becomes
        // 0 and the resting overlay must appear.
        if (generator.charges > 0)
            return;
        Show(view, generator, isGameStart: false);
        // Selecting the same item again makes onItemSelect report it in its new state.
        UIMergeBoardViewExt.Select(board, item.uuid);
    }

    /// <summary>
    /// Gives false also when the board or the item is gone, because the null result is compared
    /// with true.
    /// </summary>
    public static bool Follows(UIMergeBoardItemView view) =>
        view.BoardView?.Board?.GetBoardItemByUuid(view.ItemUUID)?.status.IsDraggable() == true;

    public static void OnBeginDrag(UIMergeBoardItemView view, PointerEvent e)
    {
        UIMergeBoardView board = view.BoardView!;
        // A flight still in progress would pull the item away from the pointer.
        view.Way.Stop();
        view.IsDragging = true;
        board.selectBox?.GameObject.SetActive(false);
        view.Transform.SetParent(board.dragParent);
        board.onItemBeginDrag?.Invoke(view.ItemUUID, e);
    }

    public static void OnDrag(UIMergeBoardItemView view, PointerEvent e)
    {
        if (!view.IsDragging)
            return;
        view.Transform.Position = e.WorldPosition with { Z = view.Transform.Position.Z };
        view.BoardView!.onItemDrag?.Invoke(view.ItemUUID, e);
    }

    public static void OnEndDrag(UIMergeBoardItemView view, PointerEvent e)
    {
        if (!view.IsDragging || view.BoardView is not { } board)
            return;
        // Remembers the ID because Drop can remove the item, after which the pooled view may
        // already stand for another one.
        uint uuid = view.ItemUUID;
        // Cleared before Drop, since OnModelEventMergeMoveItem ignores views that are being
        // dragged.
        view.IsDragging = false;
        view.Transform.SetParent(board.boardParent);
        board.onItemEndDrag?.Invoke(uuid, e);
        if (board.Board!.GetBoardItemByUuid(uuid) is not { } item)
            return;
        MergeTable.Drop(board.Game!, item, UIMergeBoardViewExt.CellAt(board, e.WorldPosition));
        // If the view no longer stands for the dropped item, it must be neither moved nor
        // selected.
        if (view.ItemUUID != uuid)
            return;
        // Flies to the item's new cell, or back to the old one if Drop left it in place.
        GoHome(view);
        UIMergeBoardViewExt.Select(board, uuid);
    }

    internal static void GoHome(UIMergeBoardItemView view)
    {
        UIMergeBoardView board = view.BoardView!;
        var rect = (RectTransform)view.Transform;
        // Both ends are fixed when the flight starts, so a later move needs another call, which
        // stops this flight first.
        Vector2 from = rect.AnchoredPosition, to = UIMergeBoardViewExt.Spot(board, board.Board!.GetItemCoordinate(view.ItemUUID));
        view.Way.Stop();
        view.Way = Tween.Run(view, FlySec, Ease.OutCubic, t => rect.AnchoredPosition = Vector2.Lerp(from, to, t));
    }
}
