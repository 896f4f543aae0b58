/*
 * Runs the house tab through hooks for filling, refreshing, updates and store events, and itself
 * manages only what must be paired: event binding, the tab listener and the confirmation dialog.
 * Setup comes from StoreTabSubWidget.Initialize, which sets Game and then calls OnInitialize.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The store's tab for houses: sells honey and all decor of the catalogue, with a list for each type of decor.</summary>
public class StoreTabSubWidgetHouse : StoreTabSubWidget
{
    public ResourceView? resourceView;
    public UIObjectPool? voucherCellPool;
    public UITabWidget? decorTabWidget;

    /// <summary>Types of decor whose list must be refreshed.</summary>
    [RuntimeOnly] public readonly HashSet<HouseDecorType> DirtyTypes = [];

    public StoreBuyConfirmDialog? BuyConfirmDialog { get; set; }

    public override void OnInitialize(bool isDelayLoad)
    {
        EventBinding.Start(this, Game!, GameView);
        this.Hook().Call(Game, GameView, this, isDelayLoad);
    }

    /// <summary>
    /// Replaces the base version, which would go through Initialize again; here only the hook runs,
    /// whether or not the tab is displayed.
    /// </summary>
    public override void Refresh(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);

    public override void OnUpdate(float deltaTime) => this.Hook().Call(Game, GameView, this, deltaTime);

    public override void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public override void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public override Vector2 GetScreenPosByOfferId(string offerId) => this.Hook().Ask(Vector2.Zero, Game, GameView, this, offerId);

    public override void OnUnload()
    {
        resourceView?.Unload();
        voucherCellPool?.ReleaseAll();
        decorTabWidget?.Unload();
        // The dialog is held by reference and may be gone already, so it is only asked to close
        // while it is alive.
        if (BuyConfirmDialog.IsAlive())
            BuyConfirmDialog.RequestClose();
        BuyConfirmDialog = null;
        EventBinding.Stop(this);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        // Listens only while active; Deactivated removes the same handler, so switching on and off
        // does not add it twice.
        decorTabWidget?.onTabChanged += OnTabChanged;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        decorTabWidget?.onTabChanged -= OnTabChanged;
    }

    private void OnTabChanged(int tabIndex, bool isDisplay)
    {
        // The listener depends on activation, not on Initialize, so a tab change can arrive while
        // there is no game.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex, isDisplay);
    }
}
