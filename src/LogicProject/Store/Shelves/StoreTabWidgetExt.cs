/*
 * Prepares the shop's tabs, locks those that the player has not reached and passes store events on
 * to them. Initialize gives each tab its offer type, then sets the locks and finally calls OnOpen
 * to select the tab of the requested offer. Store updates go to all tabs, but a purchase goes only
 * to the current one. An offer type is turned into a tab position by Index.
 */
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Income;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The shop's tabs, one for each type of offer, in the order of <see cref="TolSpecialOfferType"/>.</summary>
public static class StoreTabWidgetExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreTabWidget tabs, string? offerId)
    {
        // Only the tab of this type receives the offer ID; the others get null. With no ID, the
        // type is None and no tab receives one.
        TolSpecialOfferType startAt = TypeOf(game, offerId);
        for (TolSpecialOfferType type = TolSpecialOfferType.Offers; type <= TolSpecialOfferType.Outfits; type++)
            tabs.GetTab(type)?.Initialize(game, gameView, type, type == startAt ? offerId : null);
        bool isHouseOpen = HouseGate.IsOpen(game);
        tabs.houseTabLock?.SetActive(!isHouseOpen);
        tabs.houseTabText?.SetActive(isHouseOpen);
        // The press handler that explains the lock is set only if DisableTab returns true.
        if (!isHouseOpen && tabs.tabWidget!.DisableTab(Index(TolSpecialOfferType.House)))
            tabs.tabWidget.widgets[Index(TolSpecialOfferType.House)].toggle!.onPress.Set(tabs.SayWhatOpensHouses, true);
        tabs.SetHouseTabTerm(isHouseOpen ? "Shop/Houses" : "Shop/Later");
        if (!HudGate.IsReached(game, BearsPanel.WardrobeFromQuest) && tabs.tabWidget!.DisableTab(Index(TolSpecialOfferType.Outfits)))
        {
            UIToggle clothes = tabs.tabWidget.widgets[Index(TolSpecialOfferType.Outfits)].toggle!;
            // Both children are found by name, so the toggle's object must contain a "Lock" and a
            // "Text".
            clothes.GameObject.Find("Lock")!.SetActive(true);
            clothes.GameObject.Find("Text")!.SetActive(false);
            clothes.onPress.Set(tabs.SayWhatOpensClothes, true);
        }
        // Comes last, so that the selected tab has already been initialized.
        tabs.OnOpen();
    }

    /// <summary>Selects the tab that contains the offer for which the shop was opened.</summary>
    public static void OnOpen(this StoreTabWidget tabs)
    {
        // Uses the game and offer ID stored in the widget, not the arguments of Initialize. If
        // either is null, the current tab stays.
        if (TypeOf(tabs.Game, tabs.StartOfferId) is not TolSpecialOfferType.None and var type)
            tabs.SetTab(type);
    }

    public static StoreTabSubWidget? GetTab(this StoreTabWidget tabs, TolSpecialOfferType offerType) =>
        tabs.tabWidget!.GetTabWidget<StoreTabSubWidget>(Index(offerType));

    public static void SetTab(this StoreTabWidget tabs, TolSpecialOfferType offerType) =>
        tabs.tabWidget!.SetTabDisplay(Index(offerType), isDisplayed: true);

    public static void OnModelEventTolStoreUpdated(this StoreTabWidget tabs, ModelEventTolStoreUpdatedData data)
    {
        for (TolSpecialOfferType type = TolSpecialOfferType.Offers; type <= TolSpecialOfferType.Outfits; type++)
        {
            // Update the visible list without rebuilding it, so that unchanged cards stay.
            if (tabs.GetTab(type) is StoreTabSubWidgetScroller { IsInitialized: true, IsDisplayed: true } seen)
                seen.storeScroller?.Refresh();
            else
                tabs.GetTab(type)?.OnModelEventTolStoreUpdated(data);
        }
    }

    public static void OnModelEventTolStorePurchased(this StoreTabWidget tabs, ModelEventTolStorePurchasedData data) =>
        tabs.tabWidget!.GetTabWidget<StoreTabSubWidget>(tabs.tabWidget.CurTabIndex)?.OnModelEventTolStorePurchased(data);

    private static TolSpecialOfferType TypeOf(BaseGame? game, string? offerId) =>
        offerId == null
            ? TolSpecialOfferType.None
            : game?.storeManager.tolStoreData?.GetOfferTypeByOfferId(offerId) ?? TolSpecialOfferType.None;

    /// <summary>
    /// The number of quests left is worked out at each press, so it follows the player's progress.
    /// </summary>
    private static void SayWhatOpensHouses(this StoreTabWidget tabs) =>
        Panel.Say("Shop/HousesLater", GardenProgress.QuestsLeft(tabs.Game!, HouseGate.FromQuest));

    private static void SayWhatOpensClothes(this StoreTabWidget tabs) =>
        Panel.Say("Bears/FromQuest", GardenProgress.QuestsLeft(tabs.Game!, BearsPanel.WardrobeFromQuest));

    /// <summary>
    /// The type with the value 3 is at index 2, so the tabs must keep the order of the enum. None
    /// has no tab, and OnOpen checks for it first.
    /// </summary>
    private static int Index(TolSpecialOfferType offerType) => (int)offerType - 1;
}
