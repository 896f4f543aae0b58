using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The cells of the merge board with what lies on them, what is selected and what a hint points at.</summary>
public class UIMergeBoardView : Component, IUnloadable
{
    public RectTransform? boardParent, dragParent, selectBox;
    public UIObjectPool? itemViewPool, mergeVfxPool;

    public Action<uint>? onItemPress, onItemRelease, onItemSelect;
    public Action<uint, PointerEvent>? onItemBeginDrag, onItemDrag, onItemEndDrag;

    private bool isFirstUpdated_;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public MergeBoard? Board { get; private set; }

    public Vector2 GridSize { get; set; }

    public bool IsOrderChanged { get; set; }

    /// <summary>0 while nothing is selected.</summary>
    public uint SelectedItem { get; set; }

    public bool IsFirstTimeSelect { get; set; }

    public bool IsHaveDragged { get; set; }

    public Dictionary<uint, UIMergeBoardItemView> ItemViews { get; } = [];

    public double LastInteractTime { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MergeBoard board, string eventId)
    {
        (Game, GameView, Board) = (game, gameView, board);
        Hearing.Start(this, Game!, GameView);
        this.Hook().Call(game, gameView, this, board, eventId);
    }

    public void Unload()
    {
        if (Game == null)
            return;
        try { this.Hook().Call(Game, GameView, this); }
        finally
        {
            Hearing.Stop(this);
            (Game, GameView, Board) = (null, null, null);
        }
    }

    public void OnFirstUpdate() => this.Hook().Call(Game, GameView, this);

    protected override void EachFrame()
    {
        if (isFirstUpdated_ || Game == null)
            return;
        isFirstUpdated_ = true;
        OnFirstUpdate();
    }
}

/// <summary>One thing on the board, which can be pressed and dragged.</summary>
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

    public bool IsCompleteOrder { get; set; }

    public UIMergeItemAttachmentView[] ItemAttachments { get; set; } = [];

    public Routine? CdCoroutine { get; set; }

    public void Initialize(UIMergeBoardView boardView, MergeItem mergeItem, MergeSpawnContext? spawnContext)
    {
        (BoardView, ItemUUID) = (boardView, mergeItem.uuid);
        this.Hook().Call(boardView, this, mergeItem, spawnContext);
    }

    public void RequestDestroy(string context) => this.Hook().Call(this, context);

    public virtual void Unload()
    {
        if (BoardView == null)
            return;
        try { this.Hook().Call(BoardView, this); }
        finally
        {
            (BoardView, ItemUUID) = (null, 0);
            (onPress, onRelease, onBeginDrag, onDrag, onEndDrag) = (null, null, null, null, null);
        }
    }

    public virtual void OnBeginDrag(PointerEvent e) => this.Hook().Call(this, e);

    public virtual void OnDrag(PointerEvent e) => this.Hook().Call(this, e);

    public virtual void OnEndDrag(PointerEvent e) => this.Hook().Call(this, e);

    public void OnButtonPress() => this.Hook().Call(this);

    public void OnButtonRelease() => this.Hook().Call(this);

    protected override void Activated()
    {
        button?.onPress.AddListener(OnButtonPress);
        button?.onRelease.AddListener(OnButtonRelease);
    }

    protected override void Deactivated()
    {
        button?.onPress.RemoveListener(OnButtonPress);
        button?.onRelease.RemoveListener(OnButtonRelease);
    }
}

/// <summary>What is laid over an item: a wrapping, a bubble, a clock.</summary>
public class UIMergeItemAttachmentView : Component, IUnloadable
{
    public enum Tweens { None = 0, ScaleBounceLong = 1, PositionShakeFast = 2, ScaleDownFast = 3, ScaleUpFadeOut = 4 }

    public Tweens tweenOnInit, tweenOnDestroy;

    public Tween? tween;

    public UIMergeBoardItemView? ItemView { get; private set; }

    public void Initialize(UIMergeBoardItemView itemView, bool isGameStart)
    {
        ItemView = itemView;
        this.Hook("OnInitialize").Call(this, itemView, isGameStart);
    }

    public void DestroyRequest(bool isItemDestroying) => this.Hook("OnDestroyRequested").Call(this, ItemView, isItemDestroying);

    public void Unload()
    {
        ItemView = null;
        this.Hook("OnUnload").Call(this, ItemView);
    }
}
