/*
 * Represents one board item on screen and turns drag events into rule calls. Initialize ties the
 * view to a board view and an item's UUID, and its properties can hold drag, animation and
 * cooldown state between calls. Unload undoes the tie, after which the view can be initialised for
 * another item.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One item on the board, which can be pressed and dragged.</summary>
public class UIMergeBoardItemView : Component, IUnloadable, IBeginDrag, IDrag, IEndDrag
{
    public CanvasGroup? canvasGroup;
    public UIButton? button;
    public TolAssetSpriteRenderer? iconRndr;
    public RectTransform? statusParent;
    public GameObject[] completePanels = [];

    public Action? onPress, onRelease;
    public Action<uint>? onAttachmentsChanged;
    public Action<PointerEvent>? onBeginDrag, onDrag, onEndDrag;

    public UIMergeBoardView? BoardView { get; private set; }

    public uint ItemUUID { get; private set; }

    public bool IsDragging { get; set; }

    /// <summary>The animation that moves the item back to its cell.</summary>
    public Tween Way { get; set; }

    public bool IsCompleteOrder { get; set; }

    public UIMergeItemAttachmentView[] ItemAttachments { get; set; } = [];

    public Routine? CdCoroutine { get; set; }

    public void Initialize(UIMergeBoardView boardView, MergeItem mergeItem, MergeSpawnContext? spawnContext)
    {
        (BoardView, ItemUUID) = (boardView, mergeItem.uuid);
        this.Hook().Call(boardView, this, mergeItem, spawnContext);
    }

    public virtual void Unload()
    {
        // BoardView doubles as the mark of a view in use: it is null before Initialize and after
        // Unload, so a repeated Unload does nothing.
        if (BoardView == null)
            return;
        // The rule still sees the board view and the UUID here; they are cleared afterwards even
        // if it throws.
        try { this.Hook().Call(BoardView, this); }
        finally
        {
            (BoardView, ItemUUID) = (null, 0);
            (onPress, onRelease, onBeginDrag, onDrag, onEndDrag) = (null, null, null, null, null);
        }
    }

    public bool Follows(Vector2 way) => this.Hook().Ask(true, this);

    public virtual void OnBeginDrag(PointerEvent e) => this.Hook().Call(this, e);

    public virtual void OnDrag(PointerEvent e) => this.Hook().Call(this, e);

    public virtual void OnEndDrag(PointerEvent e) => this.Hook().Call(this, e);
}
