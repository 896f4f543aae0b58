using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the cells of the merge board with their items, the selected item and the hint.</summary>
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

    // This property and those below it store data for the rules between their calls. The shipped logic module uses only some of them.
    public Rect Bounds { get; set; }

    public RandomUtil.Generator? Random { get; set; }

    /// <summary>UUIDs of the two items that the hint points at. Not used by the shipped logic module.</summary>
    public (uint, uint) HintItems { get; set; }

    public bool IsOrderChanged { get; set; }

    /// <summary>UUID of the selected item, or 0.</summary>
    public uint SelectedItem { get; set; }

    public bool IsFirstTimeSelect { get; set; }

    public bool IsHaveDragged { get; set; }

    public Dictionary<uint, UIMergeBoardItemView> ItemViews { get; set; } = [];

    public double LastInteractTime { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MergeBoard board, string eventId)
    {
        (Game, GameView, Board) = (game, gameView, board);
        EventBinding.Start(this, Game!, GameView);
        this.Hook().Call(game, gameView, this, board, eventId);
    }

    public void Unload()
    {
        if (Game == null)
            return;
        try { this.Hook().Call(Game, GameView, this); }
        finally
        {
            EventBinding.Stop(this);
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
