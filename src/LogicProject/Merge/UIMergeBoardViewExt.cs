using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The table on the screen: where each cell is, what is selected, and a hint when nobody moves.</summary>
public static class UIMergeBoardViewExt
{
    private const float CellSize = 136, HintAfterSec = 6;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeBoardView view, MergeBoard board, string eventId)
    {
        Vector2Int size = board.GetDimensions();
        view.GridSize = new Vector2(size.X, size.Y);
        foreach (MergeItem item in board.GetAll())
            Add(view, item, null);
        MarkWanted(view);
        Select(view, 0);
    }

    public static void OnFirstUpdate(HouseGame game, HouseGameView gameView, UIMergeBoardView view)
    {
        view.onItemPress += _ => view.LastInteractTime = Clock.UnscaledTime;
        view.LastInteractTime = Clock.UnscaledTime;
        view.CallLater(() => Hint(view), HintAfterSec);
    }

    /// <summary>When nobody has moved for a while, two that belong together nod.</summary>
    private static void Hint(UIMergeBoardView view)
    {
        if (view.Board is { } board && Clock.UnscaledTime - view.LastInteractTime >= HintAfterSec && FindPair(board) is var (one, other))
            foreach (uint uuid in (ReadOnlySpan<uint>)[one.uuid, other.uuid])
                if (view.ItemViews.GetValueOrDefault(uuid) is { IsDragging: false } shown)
                    Tween.Punch(shown.iconRndr!.Transform, 0.22f, 0.8f);
        view.CallLater(() => Hint(view), HintAfterSec / 2);
    }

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
        view.SelectedItem = 0;
    }

    public static void OnModelEventMergeMoveItem(HouseGame game, HouseGameView gameView, UIMergeBoardView view, ModelEventMergeMoveItemData data)
    {
        if (view.ItemViews.GetValueOrDefault(data.item.uuid) is { IsDragging: false } item)
            UIMergeBoardItemViewExt.GoHome(item);
    }

    public static void OnModelEventMergeGenCdRefreshed(HouseGame game, HouseGameView gameView, UIMergeBoardView view, ModelEventMergeGenCdRefreshedData data)
    {
        if (view.ItemViews.GetValueOrDefault(data.uuid) is not { } item)
            return;
        UIMergeBoardItemViewExt.Show(item, view.Board!.GetBoardItemByUuid(data.uuid)!, isGameStart: false);
        if (view.SelectedItem == data.uuid)
            Select(view, data.uuid);
    }

    internal static void Add(UIMergeBoardView view, MergeItem item, MergeSpawnContext? from)
    {
        if (view.ItemViews.ContainsKey(item.uuid) || view.itemViewPool?.Get<UIMergeBoardItemView>() is not { } shown)
            return;
        view.ItemViews[item.uuid] = shown;
        shown.Initialize(view, item, from);
    }

    internal static void Select(UIMergeBoardView view, uint uuid)
    {
        view.SelectedItem = uuid;
        PlaceFrame(view);
        view.onItemSelect?.Invoke(uuid);
    }

    internal static void PlaceFrame(UIMergeBoardView view)
    {
        Vector2Int cell = view.Board?.GetItemCoordinate(view.SelectedItem) ?? default;
        bool isShown = view.SelectedItem != 0 && cell.X >= 0;
        view.selectBox?.GameObject.SetActive(isShown);
        if (isShown)
            view.selectBox?.AnchoredPosition = Spot(view, cell);
    }

    /// <summary>The middle of a cell, from the middle of the table.</summary>
    internal static Vector2 Spot(UIMergeBoardView view, Vector2Int cell) => new((cell.X - (view.GridSize.X - 1) / 2) * CellSize, ((view.GridSize.Y - 1) / 2 - cell.Y) * CellSize);

    internal static Vector2Int CellAt(UIMergeBoardView view, Vector3 world)
    {
        Vector3 local = view.boardParent!.InverseTransformPoint(world);
        return new Vector2Int((int)MathF.Floor(local.X / CellSize + view.GridSize.X / 2), (int)MathF.Floor(view.GridSize.Y / 2 - local.Y / CellSize));
    }

    /// <summary>A tick on what somebody waits for.</summary>
    internal static void MarkWanted(UIMergeBoardView view)
    {
        foreach ((uint uuid, UIMergeBoardItemView shown) in view.ItemViews)
        {
            if (view.Board?.GetBoardItemByUuid(uuid) is not { } item)
                continue;
            shown.IsCompleteOrder = item.status == MergeItemStatus.None && view.Game!.mergeEventManager.orders.IsNeedItem(item.templateId);
            foreach (GameObject mark in shown.completePanels)
                mark.SetActive(shown.IsCompleteOrder);
        }
    }
}

/// <summary>A thing on the table under the player's paw.</summary>
public static class UIMergeBoardItemViewExt
{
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
        rect.AnchoredPosition = UIMergeBoardViewExt.Spot(board, from is MergeSpawnContextBoardToBoard way ? way.fromBoardPos : cell);
        if (from is MergeSpawnContextScreenToBoard { fromScreenPos: var waited } && board.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
            rect.Position = camera.ScreenToWorld(waited) with { Z = rect.Position.Z };
        if (from is MergeSpawnContextBoardToBoard or MergeSpawnContextScreenToBoard)
            GoHome(view);
        if (from == null)
            return;
        rect.LocalScale = new Vector3(0.3f);
        Tween.Scale(rect, 1, FlySec);
    }

    /// <summary>Unpacked things show themselves; parcels keep their secret.</summary>
    internal static void Show(UIMergeBoardItemView view, MergeItem item, bool isGameStart)
    {
        view.iconRndr!.SetAndUpdateSprite(item.status == MergeItemStatus.Locked ? parcel : MBItemTemplate.GetById(item.templateId)?.iconSprite);
        TolAssetPrefab? over = item switch
        {
            { status: MergeItemStatus.LockedVisible } => tied,
            { status: MergeItemStatus.Bubble } => floating,
            MergeGenItem { status: MergeItemStatus.None, charges: 0 } => resting,
            _ => null,
        };
        foreach (UIMergeItemAttachmentView old in view.ItemAttachments)
            old.DestroyRequest(isItemDestroying: false);
        view.ItemAttachments = over?.GetPrefab<UIMergeItemAttachmentView>() is { } template ? [GameObject.Instantiate(template, view.statusParent)] : [];
        foreach (UIMergeItemAttachmentView attached in view.ItemAttachments)
            attached.Initialize(view, isGameStart);
        view.onAttachmentsChanged?.Invoke(item.uuid);
    }

    public static void RequestDestroy(UIMergeBoardItemView view, string context)
    {
        UIMergeBoardView board = view.BoardView!;
        board.ItemViews.Remove(view.ItemUUID);
        if (context is "merge" or "order" && board.mergeVfxPool?.Get() is { } sparkle)
            sparkle.Transform.Position = view.Transform.Position;
        board.itemViewPool!.Release(view.GameObject);
    }

    public static void Unload(UIMergeBoardView board, UIMergeBoardItemView view)
    {
        foreach (UIMergeItemAttachmentView attached in view.ItemAttachments)
            attached.DestroyRequest(isItemDestroying: true);
        view.ItemAttachments = [];
        view.IsDragging = false;
        view.iconRndr?.Unload();
    }

    public static void OnButtonPress(UIMergeBoardItemView view) => view.BoardView?.onItemPress?.Invoke(view.ItemUUID);

    /// <summary>A tap selects; on what brings things it also brings one.</summary>
    public static void OnButtonRelease(UIMergeBoardItemView view)
    {
        if (view.IsDragging || view.BoardView is not { Board: { } table } board || table.GetBoardItemByUuid(view.ItemUUID) is not { } item || !item.status.IsSelectable())
            return;
        board.onItemRelease?.Invoke(item.uuid);
        UIMergeBoardViewExt.Select(board, item.uuid);
        Tween.Punch(view.Transform, 0.1f, 0.25f);
        if (item is not MergeGenItem { status: MergeItemStatus.None } generator)
            return;
        Vector2Int cell = table.GetItemCoordinate(item.uuid);
        MergeHouseAISubControllerExt.MergeBoardUseSpawner(board.Game!, cell.X, cell.Y);
        if (generator.charges > 0)
            return;
        Show(view, generator, isGameStart: false);
        UIMergeBoardViewExt.Select(board, item.uuid);
    }

    public static void OnBeginDrag(UIMergeBoardItemView view, PointerEvent e)
    {
        if (view.BoardView is not { } board || board.Board?.GetBoardItemByUuid(view.ItemUUID)?.status.IsDraggable() != true)
            return;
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
        uint uuid = view.ItemUUID;
        view.IsDragging = false;
        view.Transform.SetParent(board.boardParent);
        board.onItemEndDrag?.Invoke(uuid, e);
        if (board.Board!.GetBoardItemByUuid(uuid) is not { } item)
            return;
        MergeTable.Drop(board.Game!, item, UIMergeBoardViewExt.CellAt(board, e.WorldPosition));
        if (view.ItemUUID != uuid)
            return;
        GoHome(view);
        UIMergeBoardViewExt.Select(board, uuid);
    }

    internal static void GoHome(UIMergeBoardItemView view)
    {
        UIMergeBoardView board = view.BoardView!;
        var rect = (RectTransform)view.Transform;
        Vector2 from = rect.AnchoredPosition, to = UIMergeBoardViewExt.Spot(board, board.Board!.GetItemCoordinate(view.ItemUUID));
        uint uuid = view.ItemUUID;
        Tween.Run(view, FlySec, Ease.OutCubic, t =>
        {
            if (view.ItemUUID == uuid && !view.IsDragging)
                rect.AnchoredPosition = Vector2.Lerp(from, to, t);
        });
    }
}

public static class UIMergeItemAttachmentViewExt
{
    private const float Sec = 0.25f, LongSec = 0.6f, Shake = 7;

    public static void OnInitialize(UIMergeItemAttachmentView view, UIMergeBoardItemView item, bool isGameStart)
    {
        if (!isGameStart)
            view.tween = Move(view, view.tweenOnInit, null);
    }

    public static void OnDestroyRequested(UIMergeItemAttachmentView view, UIMergeBoardItemView? item, bool isItemDestroying)
    {
        view.tween?.Stop();
        view.tween = isItemDestroying ? null : Move(view, view.tweenOnDestroy, () => GameObject.Destroy(view.GameObject));
        if (view.tween == null)
            GameObject.Destroy(view.GameObject);
    }

    private static Tween? Move(UIMergeItemAttachmentView view, UIMergeItemAttachmentView.Tweens how, Action? done)
    {
        var rect = (RectTransform)view.Transform;
        Vector2 home = rect.AnchoredPosition;
        return how switch
        {
            UIMergeItemAttachmentView.Tweens.ScaleBounceLong => Tween.Punch(rect, 0.3f, LongSec),
            UIMergeItemAttachmentView.Tweens.PositionShakeFast => Tween.Run(view, Sec, Ease.Linear, t => rect.AnchoredPosition = home + new Vector2(MathF.Sin(t * MathF.Tau * 3) * Shake * (1 - t), 0), done),
            UIMergeItemAttachmentView.Tweens.ScaleDownFast => Tween.Scale(rect, 0, Sec, Ease.InBack, done),
            UIMergeItemAttachmentView.Tweens.ScaleUpFadeOut => FadeOut(view, rect, done),
            _ => null,
        };
    }

    /// <summary>As a soap bubble goes.</summary>
    private static Tween FadeOut(UIMergeItemAttachmentView view, RectTransform rect, Action? done)
    {
        Tween.Scale(rect, 1.5f, Sec);
        return Tween.Fade(view.GetComponent<CanvasGroup>() ?? view.GameObject.AddComponent<CanvasGroup>(), 0, Sec, done: done);
    }
}
