using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the merge event: the board, the guests with their orders, and details of the selected item.</summary>
public class UIMergeEventView : GamePanel<HouseGame, HouseGameView>
{
    public UIAnchor? anchorResourceList;
    public UIMergeItemQueueButton? queueButton;
    public UIAnchor? anchorStoreButton;

    /// <summary>Button that opens the game's store, which also has the event's offers.</summary>
    public UIButton? storeButton;
    public UIObjectPool? offerButtonPool;

    /// <summary>Anchor for the mark that is shown while something in the garden needs the player's attention.</summary>
    public UIAnchor? anchorGardenAlert;
    public UIMergeOrderScroller? orderScroller;
    public UIMergeBoardView? boardView;
    public UIMergeItemDescriptionView? itemDescriptionView;

    public string? EventId { get; private set; }

    public UIMergeEventStoreButton? StoreButton { get; set; }

    public bool IsInitialized { get; set; }

    /// <summary>Whether the panel must be refreshed, because guests, board or coins have changed.</summary>
    public bool IsDirty { get; set; }

    public Dictionary<string, StoreOfferHudButton> OfferToButton { get; } = [];

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId)
    {
        EventId = eventId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, eventId);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!IsDirty || Game == null)
            return;
        IsDirty = false;
        this.Hook("Refresh").Call(Game, GameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        try { this.Hook("OnUnload").Call(Game, GameView, this); }
        finally { EventId = null; }
    }
}
