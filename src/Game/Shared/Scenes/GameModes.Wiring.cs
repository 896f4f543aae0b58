/*
 * Connects the rules to the models and the modes to one another, in two ways. The Wire methods
 * subscribe controllers to events, which announce a change. BindModes fills delegates through
 * which a mode asks another for a value or an action at the moment it needs one, without knowing
 * the other's class. The constructor runs these once, after the views and the sharing are
 * connected, so that the rules come last. ListenToGuide is the exception: Load calls it each time,
 * because the guide comes with the save.
 */
namespace Tolvane.Merrowdale.Core;

/// <summary>Subscribes each controller to its model, and connects the calls that the modes make to one another.</summary>
public sealed partial class GameModes
{
    private void WireGarden()
    {
        Action<EventData> rules = gardenGameAI.OnModelEventAIHandler;
        // This event is shared, so the garden's rules also hear of changes made elsewhere. For
        // example, a change in a house is marked House, forwarded to the garden's event, and
        // handled here; the yard and the houses don't subscribe their own rules to it.
        gardenGame.ModelEventResourceUpdated.Subscribe(rules);
        gardenGame.ModelEventPerkStatusChanged.Subscribe(rules);
        gardenGame.ModelEventFloorLvlUp.Subscribe(rules);
        gardenGame.ModelEventFloorPerkLvlUp.Subscribe(rules);
        gardenGame.ModelEventFloorChoosenGardener.Subscribe(rules);
        gardenGame.ModelEventStaffCountChanged.Subscribe(rules);
        gardenGame.ModelEventItemBoxOverflow.Subscribe(rules);
        gardenGame.ModelEventItemBoxUpdated.Subscribe(rules);
        gardenGame.ModelEventNeighborUpdated.Subscribe(rules);
        gardenGame.ModelEventLootBoxOpenedOnly.Subscribe(rules);
        gardenGame.ModelEventOfferShown.Subscribe(rules);
        // Raised by the houses too: ShareEvents forwards it from there to the garden, as it does
        // the change of the live event's id below.
        gardenGame.ModelEventFestivalChanged.Subscribe(rules);
        gardenGame.ModelFestivalAFKResourceChanged.Subscribe(rules);
        gardenGame.ModelEventFestBearStateChanged.Subscribe(rules);
        gardenGame.ModelEventFestBearDropCurrency.Subscribe(rules);
        gardenGame.ModelEventEquippedPetChanged.Subscribe(rules);
        gardenGame.ModelEventPetEventBearDropCurrency.Subscribe(rules);
        gardenGame.ModelEventPetEventBearStateChanged.Subscribe(rules);
        gardenGame.ModelEventDailyStreakChanged.Subscribe(rules);
        gardenGame.ModelEventLiveEventIdChanged.Subscribe(rules);
        // Without a MetaManager or this sub-manager, claimed rewards are simply not reported to
        // the notifications.
        if (MetaManager.instance?.GetSubManager<TolNotificationsSubManager>() is { } notifications)
            gardenGame.ModelEventAfkRewardsClaimed.Subscribe(notifications.OnPlayerClaimAFKRewards);
        gardenGameAI.WatchAd = gardenGameAI.ShowAd;
    }

    private void WireYard()
    {
        yardGame.ModelEventDecorSlotUpgraded.Subscribe(yardGameAI.OnModelEventAIHandler);
        // Takes the garden's ShowAd, not its WatchAd. Whoever replaces WatchAd later has to do so
        // in each of the three controllers.
        yardGameAI.WatchAd = gardenGameAI.ShowAd;
    }

    private void WireHouses()
    {
        Action<EventData> rules = houseGameAI.OnModelEventAIHandler;
        houseGame.ModelEventHouseChanged.Subscribe(rules);
        // A shared event, so the house rules also run when another mode raises it.
        houseGame.ModelEventHouseDecorCatalogUnlocked.Subscribe(rules);
        houseGame.ModelEventMergeCreateItem.Subscribe(rules);
        houseGame.ModelEventMergeQueueUpdated.Subscribe(rules);
        // The house rules don't subscribe to this event or the next two. They are passed to the
        // garden, where WireGarden has subscribed the rules that handle them.
        houseGame.ModelFestivalAFKResourceChanged.Subscribe(data => gardenGame.ModelFestivalAFKResourceChanged.Invoke(data));
        houseGame.ModelEventFestBearStateChanged.Subscribe(data => gardenGame.ModelEventFestBearStateChanged.Invoke(data));
        houseGame.ModelEventFestBearDropCurrency.Subscribe(data => gardenGame.ModelEventFestBearDropCurrency.Invoke(data));
        houseGameAI.WatchAd = gardenGameAI.ShowAd;
    }

    private void BindModes()
    {
        // The garden of an event has no shop.
        if (gardenGameAI.GetAISubController<TolStoreGardenAISubController>() is { } store)
            (houseGameAI.Purchase, houseGameAI.ForceGenerateStore) = (store.Purchase, store.ForceGenerateStore);
        // Unlike the garden's shop and heart controllers, this one is required with every kind of
        // garden: if it were missing, the constructor would fail here.
        gardenGameAI.UnlockHouseDecorCatalog = houseGameAI.GetAISubController<CatalogHouseAISubController>()!.ConsumeCostToUnlock;
        // The garden of an event has no controller for the heart level, since the level can't rise there.
        yardGameAI.ConsumeCostAndLvlUp = () => gardenGameAI.GetAISubController<HeartLvlAISubController>()?.ConsumeCostAndLvlUp();
        // A unit that leaves one place is handed directly to the controller of the other, so both
        // directions have to be set.
        gardenGameAI.TransferToYard = yardGameAI.AcceptUnitTransfer;
        yardGameAI.TransferToGarden = gardenGameAI.AcceptUnitTransfer;

        // Reads the quest manager at each call instead of keeping it, so the result follows the
        // garden's current state. With 3 completed quests, the index is 3.
        gardenGame.GetQuestIndex = houseGame.GetQuestIndex = () => gardenGame.questManager.questsCompleted;
        yardGame.IsHaveGardenAlert = houseGame.IsHaveGardenAlert = gardenGame.IsHaveAlert;
        // From here, the garden asks the yard and the houses for counts and alerts, or changes the
        // number of owned decorations through the houses.
        gardenGame.GetNumYardUpgradesReady = yardGame.GetNumUpgradesReady;
        gardenGame.GetHouseAlertCount = houseGame.GetHouseAlertCount;
        gardenGame.ModifyHouseDecorOwnedCount = houseGame.ModifyHouseDecorOwnedCount;
        gardenGame.IsHaveFestivalHouseDecorPurchasable = houseGame.IsHaveFestivalHouseDecorPurchasable;
        gardenGame.IsHaveMergeStoreAlert = houseGame.IsHaveMergeStoreAlert;
        // The houses are initialized with the shared save alone, so they reach the units and
        // resources of the garden through these calls.
        houseGame.IsGardenHaveUnitByTemplateId = gardenGame.IsHaveUnitByTemplateId;
        houseGame.GetGardenResourceCount = gardenGame.GetResourceCount;
        houseGame.GrantInGarden = gardenGame.GrantLoot;
        yardGame.GetEligibleGardeners = gardenGame.GetUnlockedGardenersInPlace;

        // Both modes get the calls of the same guide, so neither needs a lock of its own.
        yardGame.IsHaveGuideLock = houseGame.IsHaveGuideLock = () => guideAI.IsHaveGuideLock;
        yardGame.IncGuideLock = houseGame.IncGuideLock = guideAI.IncGuideLock;
        yardGame.DecGuideLock = houseGame.DecGuideLock = guideAI.DecGuideLock;
    }

    /// <summary>
    /// Subscribes the games to the guide. The guide is part of the shared save and outlives the games, so it may still have subscribers
    /// from earlier ones; these are removed first.
    /// </summary>
    private void ListenToGuide(GuideManager guide)
    {
        // The models stay the same across loads, so if the same save were loaded twice without
        // this, one completed guide would be reported twice to each game. It removes all
        // subscribers, including those of other code, which would have to subscribe after Load.
        guide.ModelEventGuideCompleted.Clear();
        guide.ModelEventGuideCompleted.Subscribe(gardenGame.OnModelEventGuideCompleted);
        guide.ModelEventGuideCompleted.Subscribe(houseGame.OnModelEventGuideCompleted);
    }
}
