/*
 * Routes events by type through two independent switches. GardenViewEventAIHandler takes what the
 * player asked for and hands the event's values to an AI sub controller, a static feature class or
 * a view. ModelEventGardenAIHandler takes what has already changed in the model and feeds quest
 * counts, race points, event goals and messages on the screen. An event that no case matches, or
 * whose condition fails, is dropped silently. The state kept here between calls is fullTillToldAt,
 * the time of the last message about a full till in a garden.
 */
using Lantern;
using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Passes the player's requests in the garden to the features that handle them. An event's garden lacks some features; requests for them do
/// nothing there.
/// </summary>
public static class GardenViewEventAIHandler
{
    /// <summary>
    /// At most one case runs per event. Sub controllers are looked up anew for each request, and a
    /// lookup that gives null ends the request there, without an answer to the player.
    /// </summary>
    public static void GetAndExecute(GardenLogicContext context, EventData eventData)
    {
        GardenGame game = context.Game;
        GardenGameAI ai = context.Ai;
        switch (eventData)
        {
            // The dialog needs a screen, so the request is dropped when the context has no view,
            // as in simulations.
            case ViewEventWaitForStoryDialogOpenData when context.View is { } view:
                View.StartNextStoryDialogExt.Open(context.Game, view);
                break;
            case ViewEventFloorUnlockRequestedData data:
                ai.GetAISubController<FloorAISubController>()?.ConsumeCostUnlockFloor(data.floorId);
                break;
            case ViewEventFloorLevelUpRequestedData data:
                ai.GetAISubController<FloorAISubController>()?.ConsumeCostToLvl(data.floorId, data.lvlDelta);
                break;
            case ViewEventAutoUpgradeRequestedData: ai.GetAISubController<FloorAISubController>()?.PurchaseAutoUpgrade(); break;
            case ViewEventManualPerkPurchaseRequestedData data:
                ai.GetAISubController<FloorAISubController>()?.PurchasePerkManual(data.perk);
                break;
            // The pattern compares the perk ID as well as the type. A selection for another perk
            // matches no case here and has no effect.
            case ViewEventPerkSelectedData { perkId: Renovation.Housewarming.PerkId } data:
                Renovation.Housewarming.Choose(game, data.perkIndex);
                break;
            case ViewEventFloorRerollGardenerData data:
                // The empty callback discards the result, so nothing here tells the player whether
                // the reroll took place.
                ai.GetAISubController<FloorAISubController>()?.WatchAdToRerollStaffChoice(data.floorId, static _ => { });
                break;
            // The cases for pressed items run from special to general: crates, pet crates and
            // festival tokens must stay above the plain pickup, or they would be picked up like
            // ordinary items instead of getting their own handling.
            case ViewEventItemPressedData data when game.GetItem(data.itemInstanceId) is { templateId: ItemTemplate.Crate } crate:
                VisitorPanels.OpenCrate(context, crate);
                break;
            case ViewEventItemPressedData data when game.GetItem(data.itemInstanceId) is { templateId: Pets.PetCrates.Template } crate:
                Pets.PetCrates.Open(context, crate);
                break;
            // Tokens are recognized by group, not by template as the crates are, so items with
            // different templates can share this case.
            case ViewEventItemPressedData data when game.GetItem(data.itemInstanceId) is { groupId: Festival.FestivalTokens.Group } token:
                Festival.FestivalTokens.PickUp(game, context.View, token);
                break;
            // This also receives presses on items that no longer exist: if GetItem finds nothing
            // for ID 7, the three patterns above fail and PickUpItem is called with 7.
            case ViewEventItemPressedData data: game.PickUpItem(data.itemInstanceId); break;
            case ViewEventItemBoxClaimData: game.ClaimMamaBearItemBox(); break;
            // The unit may have left between the tap and this call; then the tap is ignored.
            case ViewEventUnitClickedData data when game.GetUnit(data.unitInstanceId) is { } unit: UnitTaps.Tap(context, unit); break;
            case ViewEventInvestorRewardDialogOpenData: VisitorPanels.OpenInvestor(context); break;
            case ViewEventBoostDialogOpenData data: VisitorPanels.OpenBoost(context, data.boostType); break;
            // ShowAd is passed on as a method and not called here.
            case ViewEventWatchAdBoostRequestedData: GoldenHour.Request(game, ai.ShowAd); break;
            // The claim state from the event goes through unchanged, and the panel's Answer method
            // receives the outcome. The two boosts below work the same way.
            case ViewEventInvestorRewardClaimRequestedData data:
                ai.GetAISubController<InvestorGardenAISubController>()?.ClaimInvestorReward(data.claimState,
                    View.InvestorRewardClaimViewExt.Answer);
                break;
            case ViewEventHarvestSpdBoostRequestedData data:
                ai.GetAISubController<InvestorGardenAISubController>()?.ClaimHarvestSpdBoost(data.claimState,
                    View.BoostConfirmDialogExt.Answer);
                break;
            case ViewEventMvSpdBoostRequestedData data:
                ai.GetAISubController<InvestorGardenAISubController>()?.ClaimMvSpdBoost(data.claimState, View.BoostConfirmDialogExt.Answer);
                break;
            case ViewEventAfkRewardsClaimRequestedData data:
                ai.GetAISubController<AFKGardenAISubController>()?.ClaimAFKGold(data.claimState, static (_, _) => { });
                break;
            case ViewEventLootBoxOpenRequestedData data:
                ai.GetAISubController<LootboxGardenAISubController>()?.ConsumeCostToOpenLootbox(data.keys);
                break;
            case ViewEventQuestClaimData data: ai.GetAISubController<QuestAISubController>()?.ClaimQuest(data.choiceIndex, null); break;
            case ViewEventGardenPrestigeRequestedData: ai.Prestige(); break;
            case ViewEventGearLvlUpRequestedData data:
                ai.GetAISubController<GearGardenAISubController>()?.LvlUpGear(data.targetGid, data.feederGids);
                break;
            case ViewEventBlueprintCraftRequestedData data:
                ai.GetAISubController<GearGardenAISubController>()?.CraftBlueprint(data.targetGid, data.feederGids);
                break;
            case ViewEventNeighborInviteRequestedData data:
                ai.GetAISubController<AvatarGardenAISubController>()?.InviteNeighbor(data.neighborId, View.NeighborPanels.TellFailure);
                break;
            // TellFailure expects a message key, or null for success, but this call reports a
            // bool. So true becomes null, and false becomes "Error/TeaLeft".
            case ViewEventNeighborRerollRequestedData:
                ai.GetAISubController<AvatarGardenAISubController>()?.WatchAdToGenerateNeighborChoices(static isDone =>
                    View.NeighborPanels.TellFailure(isDone ? null : "Error/TeaLeft"));
                break;
            case ViewEventNeighborExtendInviteData:
                ai.GetAISubController<AvatarGardenAISubController>()?.WatchAdToExtendInvite(View.NeighborPanels.TellFailure);
                break;
            case ViewEventOutfitLevelUpRequestedData data:
                ai.GetAISubController<OutfitGardenAISubController>()?.LvlUpOutfit(data.outfitTemplateId);
                break;
            case ViewEventNameChangeRequestedData data:
                SettingsGardenAISubControllerExt.Of(context).NameChange(data.newName, View.PlayerName.TellFailure);
                break;
            case ViewEventVibrationChangedData data: SettingsGardenAISubControllerExt.Of(context).SetIsHaveVibration(data.isOn); break;
            case ViewEventCCPAOptOutChangedData data: SettingsGardenAISubControllerExt.Of(context).SetIsCCPAOptOut(data.isOptOut); break;
            // The event's amount is rounded to a whole number before the pet is fed.
            case ViewEventPetFeedRequestedData data:
                ai.GetAISubController<PetEventGardenAISubController>()?.FeedPetFood(IdleNumUtil.RoundToInt(data.amt));
                break;
            // CanAdopt is checked again at the time of the request; if it fails, nothing is
            // adopted and no message follows.
            case ViewEventPetAdoptRequestedData when Pets.PetRaising.CanAdopt(game): Pets.PetRaising.Adopt(game); break;
            case ViewEventPetEvolveRequestedData: Pets.PetGrowth.Choices(game); break;
            case ViewEventPetLootChoiceRerollData: Pets.PetGrowth.Exchange(context); break;
            case ViewEventPetBearClickedData: Pets.PetGranny.Take(game); break;
            case ViewEventPetIncubatorOpenedData: game.petEventManager.wasEventOpened = true; break;
            case ViewEventPetNameChangeRequestedData data: Pets.PetRaising.Rename(game, data.templateId, data.name); break;
            case ViewEventBattlePassRequestTaskCompleteData data:
                ai.GetAISubController<BattlePassGardenAISubController>()?.CompleteTask(data.taskType);
                break;
            case ViewEventBattlePassClaimTierRewardsData data:
                ai.GetAISubController<BattlePassGardenAISubController>()?.ClaimTierRewards(data.tierIndex, data.isPremium);
                break;
            case ViewEventBattlePassUnlockTierData data:
                ai.GetAISubController<BattlePassGardenAISubController>()?.UnlockTierWithGems(data.tierIndex);
                break;
            case ViewEventBattlePassPurchaseData data:
                ai.GetAISubController<BattlePassGardenAISubController>()?.Purchase(data.isElite);
                break;
            case ViewEventBattlePassOpenRequestedData when context.View is { } view: View.BattlePassHudButtonExt.Open(game, view); break;
            case ViewEventGuaranteedKeysClaimClickedData: Race.StampCard.Claim(game); break;
            case ViewEventTolStorePurchaseRequestedData data:
                ai.GetAISubController<TolStoreGardenAISubController>()?.PurchaseWith(data.offerId, data.payWith);
                break;
            case ViewEventTolStoreUpdateRequestedData: ai.GetAISubController<TolStoreGardenAISubController>()?.ForceGenerateStore(); break;
            case ViewEventEndlessOfferPurchaseRequestedData data:
                EndlessOfferGardenAISubControllerExt.Of(context).Purchase(data.offerIndex);
                break;
            case ViewEventDecorSeriesPurchaseRequestedData data:
                ai.GetAISubController<DecorSeriesOfferGardenAISubController>()?.Purchase(data.stepIndex);
                break;
            // The unlock action is a delegate that may be unset; then the request does nothing.
            case ViewEventHouseDecorCatalogUnlockRequestedData data: ai.UnlockHouseDecorCatalog?.Invoke(data.decorTemplateId); break;
            case ViewEventDailyStreakRepairWithChargeRequestedData: DailyStreak.UseCharge(game); break;
            case ViewEventDailyStreakRepairRequestedData: DailyStreak.Repair(context); break;
            case ViewEventDailyStreakStartOverRequestedData: DailyStreak.StartOver(game); break;
        }
    }
}

/// <summary>Reacts to changes of the garden's model.</summary>
public static class ModelEventGardenAIHandler
{
    /// <summary>
    /// Seconds that must pass between two messages about a full till. After a message at 1000, one
    /// at 1300 or 1600 is suppressed and one at 1601 is shown. The difference is taken as an
    /// absolute value, so a clock set back by more than this also allows a message instead of
    /// silencing it for long.
    /// </summary>
    private const double FullTillEverySec = 600;

    /// <summary>
    /// The start value lies so far in the past that the first full till in a game passes the time
    /// check.
    /// </summary>
    private static readonly PerGame<double> fullTillToldAt = new(double.MinValue);

    public static void GetAndExecute(GardenLogicContext context, EventData eventData)
    {
        GardenGame game = context.Game;
        switch (eventData)
        {
            case ModelEventResourceUpdatedData data:
                QuestAISubControllerExt.CountGold(game, data);
                ResourceReports.Tell(data);
                break;
            case ModelEventItemBoxUpdatedData data: QuestAISubControllerExt.CountCoins(game, data); break;
            // Race points are counted in every kind of garden. Event cards and goals follow only
            // in an event's garden, with the goals paid after the cards.
            case ModelEventFloorLvlUpData data:
                Race.RacePoints.OnFloorLvlUp(game, data);
                if (game is LTEGardenGame eventGarden)
                {
                    Events.EventCards.Bring(eventGarden, data);
                    Events.EventGoals.Pay(eventGarden);
                }
                break;
            // Reports a full till only while the player sees the garden without a panel over it, and can empty the till at once.
            case ModelEventItemBoxOverflowData
                when Presence.IsAnybodyThere && context.View is { IsViewDisplayed: true } && View.Panel.IsScreenFree
                && PlayClock.Now(game) is var now
                && Math.Abs(now - fullTillToldAt[game]) > FullTillEverySec:
                fullTillToldAt[game] = now;
                // While the list of manual perks still holds one for a larger till, the plain
                // message is shown; otherwise the message says that the till is at its largest.
                View.Panel.Say(game.GetManualPerkList().Exists(static perk => perk.perkType == SpecType.Perk_MaxCoins)
                    ? "Till/Full"
                    : "Till/FullAndLargest");
                break;
            // An ID without a definition, such as one that GetById can't find, announces nothing.
            case ModelEventLiveEventIdChangedData data when context.View != null && LiveEventDef.GetById(data.newId) is { } race:
                // The title's key is built from the name of the event type without its first four
                // characters: a type named RaceSpring would give "Race/Title/Spring". A new type
                // therefore needs the prefix "Race" and a matching text, and a name shorter than
                // four characters would throw.
                View.Panel.Say("Race/Begins", CommonUtil.LString("Race/Title/" + race.eventType.ToString()["Race".Length..]));
                break;
        }
    }
}
