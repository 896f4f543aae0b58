using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class StoreViewExt
{
    internal static void Open(BaseGame game, BaseGameView gameView, string? offerId)
    {
        // Create the offers again, since the language may have changed: an offer keeps the name that it had when it was created.
        gameView.ViewEventTolStoreUpdateRequested?.Invoke(EventDataPool.instance.GetViewEventTolStoreUpdateRequestedData());
        Panel.Open<StoreView>("store/store", panel => panel.Initialize(game, gameView, offerId));
    }

    /// <summary>Opens the shop on the given page. If it is already open, only switches to that page.</summary>
    internal static void OpenAt(BaseGame game, BaseGameView gameView, TolSpecialOfferType page)
    {
        Open(game, gameView, null);
        UI.OverlaySubView.instance?.GetOpenedOverlay<StoreView>()?.tabWidget!.SetTab(page);
    }

    /// <summary>Opens the shop on the list of furniture of one type.</summary>
    internal static void OpenAt(BaseGame game, BaseGameView gameView, HouseDecorType place)
    {
        if (Panel.Open<StoreView>("store/store", panel => panel.Initialize(game, gameView, null)) is not { tabWidget: { } tabs })
            return;
        tabs.SetTab(TolSpecialOfferType.House);
        if (tabs.GetTab(TolSpecialOfferType.House) is StoreTabSubWidgetHouse shelf)
            StoreTabSubWidgetHouseExt.ShowPlace(shelf, place);
    }

    /// <summary>Whether there is a free offer that the player can take now.</summary>
    internal static bool IsPresentWaiting(BaseGame game, TolSpecialOfferType shelf = TolSpecialOfferType.Offers) =>
        game.storeManager.tolStoreData?.GetOffersByType(shelf)?.Exists(static sets =>
            Array.Exists(sets, static set => Array.Exists(set.offers!, static o => o.cost == null && !o.IsAway()))) == true;

    /// <summary>
    /// Whether the page deserves an alert: it has a free offer, or furniture that a bear wishes for and the player can buy.
    /// </summary>
    private static bool IsWorthALook(BaseGame game, TolSpecialOfferType shelf) => IsPresentWaiting(game, shelf)
        || shelf == TolSpecialOfferType.House && HouseGate.IsOpen(game) && Wishes.Buyable(game).Any();

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreView panel, string? offerId)
    {
        panel.tabWidget!.Initialize(game, gameView, offerId);
        Show(game, panel);
    }

    /// <summary>Updates the alerts, since honey, purchases and wishes change what is worth a look.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreView panel) => ShowAlerts(game, panel);

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreView panel,
        ModelEventTolStoreUpdatedData data)
    {
        panel.tabWidget!.OnModelEventTolStoreUpdated(data);
        Show(game, panel);
    }

    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreView panel,
        ModelEventTolStorePurchasedData data)
    {
        panel.tabWidget!.OnModelEventTolStorePurchased(data);
        // Show the message only if no box is being opened; otherwise it would cover the button for the next box.
        if (OverlaySubView.instance?.GetOpenedOverlay<UIChestOpeningView>() == null)
            Panel.Say("Shop/Bought");
    }

    private static void Show(BaseGame game, StoreView panel)
    {
        panel.jarText!.Text = Counter.JarContent;
        ShowAlerts(game, panel);
    }

    private static void ShowAlerts(BaseGame game, StoreView panel)
    {
        for (int i = 0; i < panel.tabAlerts.Length; i++)
            panel.tabAlerts[i]?.AddOrRemoveChild(IsWorthALook(game, TolSpecialOfferType.Offers + i));
    }
}
