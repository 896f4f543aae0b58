/*
 * Shows the shop's button once its gate is open, opens the shop and keeps its tabs and alerts up
 * to date. A click on the button requests new store data and opens the panel, whose Initialize
 * prepares the resource view, then the tabs, then the jar text and alerts. Store updates and
 * purchases reach the panel first, which passes them to the tabs, and these pass them to their
 * pages. The button has its own alert, which is set apart from those of the tabs.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>The shop opens late: the first hour needs nothing from it.</summary>
public static class StoreHudButtonExt
{
    internal const int FromQuest = 15;

    /// <summary>
    /// Runs the periodic check at once, so that the button does not wait for the first periodic
    /// call to be shown or hidden.
    /// </summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreHudButton button) => button.GameObject.SetActive(IsOpen(game));

    internal static bool IsOpen(BaseGame game) => HudGate.IsOpen(game, "Shop", FromQuest);

    /// <summary>
    /// Looks only at the Offers page, the default of IsPresentWaiting, so a free offer on another
    /// page does not mark the button.
    /// </summary>
    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreHudButton button, ModelEventTolStoreUpdatedData data) =>
        button.anchorAlert?.AddOrRemoveChild(StoreViewExt.IsPresentWaiting(game));

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, StoreHudButton button) => StoreViewExt.Open(game, gameView, null);
}

public static class StoreViewExt
{
    internal static void Open(BaseGame game, BaseGameView gameView, string? offerId)
    {
        // Names on the shelves are in the language that they were laid out in.
        gameView.ViewEventTolStoreUpdateRequested?.Invoke(EventDataPool.instance.GetViewEventTolStoreUpdateRequestedData());
        // With the two calls reversed, the panel would be initialized before the update was even
        // requested.
        Panel.Open<StoreView>("store/store", panel => panel.Initialize(game, gameView, offerId));
    }

    /// <summary>At the shelf with everything for one kind of place in a house.</summary>
    internal static void OpenAt(BaseGame game, BaseGameView gameView, HouseDecorType place)
    {
        // Passes no offer ID, so Initialize selects no tab and the choice is made below. If no
        // panel or no tab widget comes back, there is nothing to select.
        if (Panel.Open<StoreView>("store/store", panel => panel.Initialize(game, gameView, null)) is not { tabWidget: { } tabs })
            return;
        tabs.SetTab(TolSpecialOfferType.House);
        // The furniture list is a tab within the house page, so it is selected separately from the
        // page.
        if (tabs.GetTab(TolSpecialOfferType.House) is StoreTabSubWidgetHouse shelf)
            StoreTabSubWidgetHouseExt.ShowPlace(shelf, place);
    }

    /// <summary>Something on the shelves costs nothing today.</summary>
    internal static bool IsPresentWaiting(BaseGame game, TolSpecialOfferType shelf = TolSpecialOfferType.Offers) =>
        game.storeManager.tolStoreData?.GetOffersByType(shelf)?.Exists(static sets => Array.Exists(sets, static set => Array.Exists(set.offers!, static o => o.cost == null && !o.IsAway()))) == true;

    /// <summary>A present on the shelf, or the very thing that somebody wishes for in a house.</summary>
    private static bool IsWorthALook(BaseGame game, TolSpecialOfferType shelf) => IsPresentWaiting(game, shelf)
        || shelf == TolSpecialOfferType.House && HouseGate.IsOpen(game) && Wishes.Buyable(game).Any();

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreView panel, string? offerId)
    {
        panel.anchorResourceView!.AddOrGetChild<ResourceView>()!.Initialize(game, gameView);
        panel.tabWidget!.Initialize(game, gameView, offerId);
        Show(game, panel);
    }

    /// <summary>
    /// Selects the tab of the start offer, if there is one; otherwise the current tab stays.
    /// </summary>
    public static void OnOpen(BaseGame game, BaseGameView gameView, StoreView panel) => panel.tabWidget!.OnOpen();

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreView panel, ModelEventTolStoreUpdatedData data)
    {
        panel.tabWidget!.OnModelEventTolStoreUpdated(data);
        // An update can add, remove or pause free offers, so the alerts are worked out again.
        Show(game, panel);
    }

    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreView panel, ModelEventTolStorePurchasedData data)
    {
        panel.tabWidget!.OnModelEventTolStorePurchased(data);
        Panel.Say("Shop/Bought");
    }

    /// <summary>
    /// Runs at initialization and after store updates, so the jar text and alerts keep their values
    /// in between. The alert at index 0 belongs to Offers, the one at 1 to the next type, and so
    /// on, which means that tabAlerts must follow the order of the enum. Null entries are skipped.
    /// </summary>
    private static void Show(BaseGame game, StoreView panel)
    {
        panel.jarText!.Text = new StringParamLoc("Shop/Jar", PennyJar.Format(Counter.Pennies));
        for (int i = 0; i < panel.tabAlerts.Length; i++)
            panel.tabAlerts[i]?.AddOrRemoveChild(IsWorthALook(game, TolSpecialOfferType.Offers + i));
    }
}

/// <summary>The tabs stand in the order of the kinds of offers.</summary>
public static class StoreTabWidgetExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, string? offerId)
    {
        // A missing ID or missing store data gives None. Then each tab is initialized without an
        // offer, and no tab is selected at the end.
        TolSpecialOfferType startAt = offerId == null ? TolSpecialOfferType.None : game.storeManager.tolStoreData?.GetOfferTypeByOfferId(offerId) ?? TolSpecialOfferType.None;
        for (TolSpecialOfferType type = TolSpecialOfferType.Offers; type <= TolSpecialOfferType.Outfits; type++)
            GetTab(game, gameView, tabs, type)?.Initialize(game, gameView, type, type == startAt ? offerId : null);
        bool isHouseOpen = HouseGate.IsOpen(game);
        tabs.houseTabLock?.SetActive(!isHouseOpen);
        tabs.houseTabText?.SetActive(isHouseOpen);
        // The handler that explains the lock is set only if the house page is closed and
        // DisableTab returns true.
        if (!isHouseOpen && tabs.tabWidget!.DisableTab(Index(TolSpecialOfferType.House)))
            tabs.tabWidget.widgets[Index(TolSpecialOfferType.House)].toggle!.onPress.Set(SayWhatOpensHouses, true);
        tabs.SetHouseTabTerm(isHouseOpen ? "Shop/Houses" : "Shop/Later");
        // Selected only after all tabs have been initialized. None is left out because it has no
        // tab.
        if (startAt != TolSpecialOfferType.None)
            SetTab(game, gameView, tabs, startAt);
    }

    public static StoreTabSubWidget? GetTab(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, TolSpecialOfferType offerType) =>
        tabs.tabWidget!.GetTabWidget<StoreTabSubWidget>(Index(offerType));

    public static void SetTab(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, TolSpecialOfferType offerType) => tabs.tabWidget!.SetTabDisplay(Index(offerType), isDisplayed: true);

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, ModelEventTolStoreUpdatedData data)
    {
        // Hidden tabs are updated too, so that they do not show old offers when the player turns
        // to them.
        for (TolSpecialOfferType type = TolSpecialOfferType.Offers; type <= TolSpecialOfferType.Outfits; type++)
            GetTab(game, gameView, tabs, type)?.OnModelEventTolStoreUpdated(data);
    }

    /// <summary>What was bought flies from its card.</summary>
    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, ModelEventTolStorePurchasedData data)
    {
        // Only the current page takes part; without one, the purchase is not passed on and nothing
        // flies.
        if (tabs.tabWidget!.GetTabWidget<StoreTabSubWidget>(tabs.tabWidget.CurTabIndex) is not { } page)
            return;
        page.OnModelEventTolStorePurchased(data);
        // The position is looked up for each result, after the page has handled the purchase. Two
        // results of one offer therefore start two flights, each from where the page then places
        // that offer.
        foreach (LootResult result in data.lootResults)
            LootGainSubView.instance?.FlyUpLoot(game, gameView, result.original, page.GetScreenPosByOfferId(data.offerId));
    }

    /// <summary>
    /// Passes the fixed quest number of the gate, so the message does not depend on progress.
    /// </summary>
    private static void SayWhatOpensHouses() => Panel.Say("Shop/HousesLater", HouseGate.FromQuest);

    /// <summary>
    /// Tab positions start at 0, one below the enum values: the type with the value 2 is at index
    /// 1.
    /// </summary>
    private static int Index(TolSpecialOfferType offerType) => (int)offerType - 1;
}
