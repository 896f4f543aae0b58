using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The merge event: the board, who waits for what, and what is known of the selected item.</summary>
public class UIMergeEventView : GamePanel<HouseGame, HouseGameView>
{
    public UIAnchor? anchorResourceList;
    public UIMergeItemQueueButton? queueButton;
    public UIAnchor? anchorStoreButton;

    /// <summary>The way to the shop of the whole valley, and the school's parcels in it.</summary>
    public UIButton? storeButton;
    public UIObjectPool? offerButtonPool;

    /// <summary>Something waits in the garden.</summary>
    public UIAnchor? anchorGardenAlert;
    public UIMergeOrderScroller? orderScroller;
    public UIMergeBoardView? boardView;
    public UIMergeItemDescriptionView? itemDescriptionView;

    public string? EventId { get; private set; }

    public UIMergeEventStoreButton? StoreButton { get; set; }

    public bool IsInitialized { get; set; }

    /// <summary>Guests, table or coins have changed, and the panel is to be drawn anew.</summary>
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
