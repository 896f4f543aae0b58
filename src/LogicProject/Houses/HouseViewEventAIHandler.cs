/*
 * Routes events of the house screen to the code that carries them out. HouseViewEventAIHandler
 * takes what the views ask for and picks one case by the event's type: the call goes to the AI, to
 * one of its sub controllers, to the game or to a static feature class. Flips and purchases need a
 * few steps of their own and have helpers below. ModelEventHouseAIHandler goes the other way and
 * passes a changed house from the model to the view.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>Passes the player's requests in the houses to the features that handle them.</summary>
public static class HouseViewEventAIHandler
{
    /// <summary>
    /// The first matching case wins. An event whose guard fails, such as a removal of decor that is
    /// no longer in the house, matches no other case and ends in the warning at the bottom.
    /// </summary>
    public static void GetAndExecute(HouseLogicContext context, EventData eventData)
    {
        HouseGame game = context.Game;
        HouseGameAI ai = context.Ai;
        switch (eventData)
        {
            case ViewEventHouseChosenData data: ai.ChooseHouseRequest(data.houseTemplateId); break;
            case ViewEventHouseRequestCompletedData: ai.CompleteHouseRequest(); break;
            // Show raises this event once the room view is ready, and Remove raises the next one
            // while the view still exists. Inhabitants therefore follow the view on the screen,
            // not the house in the model.
            case ViewEventHouseViewCreatedData data: Inhabitants.MoveIn(context, data.houseType); break;
            case ViewEventHouseViewRemovedData data: Inhabitants.MoveOut(game, data.houseType); break;
            case ViewEventHouseDecorUnlockRequestedData data:
                // ShowBought is handed over as a callback, so the AI decides when to run it.
                ai.ConsumeCostToUnlockAndPlaceHouseDecor(data.houseType, data.decorTemplateId, HouseCeremonies.ShowBought);
                break;
            case ViewEventHouseDecorCatalogUnlockRequestedData data:
                // The sub controller must be registered with the AI: a null result is not handled
                // here and would throw. The same holds for the challenge and merge cases below.
                ai.GetAISubController<CatalogHouseAISubController>()!.ConsumeCostToUnlock(data.decorTemplateId);
                break;
            case ViewEventHouseDecorInstanceCreateRequestedData data:
                ai.PlaceHouseDecorFromInventory(data.templateId, data.houseType, data.pos, data.scale);
                break;
            case ViewEventHouseDecorInstanceMoveRequestedData data: game.MoveHouseDecorInstance(data.decorInstanceId, data.pos); break;
            // The guard looks up the decor, because Stock.PutBack needs the object and not just
            // its id.
            case ViewEventHouseDecorInstanceRemoveRequestedData data
                when game.houseManager.GetHouse(data.houseType)?.GetHouseDecor(data.decorInstanceId) is { } decor:
                Stock.PutBack(game, data.houseType, decor);
                break;
            case ViewEventHouseDecorInstanceRemoveAllRequestedData data: Stock.PutAllBack(game, data.houseType); break;
            case ViewEventHouseDecorPreviewCreateRequestedData data:
                ai.PlaceHouseDecorPreview(data.houseType, data.decorTemplateId, data.pos, data.scale);
                break;
            case ViewEventHouseDecorPreviewRemoveRequestedData data: ai.RemoveHouseDecorPreview(data.houseType); break;
            case ViewEventHouseDecorSortingChangeRequestedData data:
                game.ModifyHouseDecorSorting(data.houseType, data.decorInstanceId, data.sortLayer, data.sortOrder);
                break;
            case ViewEventHouseDecorFlipRequestedData data: Flip(game, data.houseType, data.decorInstanceId); break;
            case ViewEventHouseUnitInstanceCreateRequestedData data:
                ai.PlacePetFromInventory(data.houseType, data.templateId, data.pos, data.scale);
                break;
            case ViewEventHouseUnitInstanceRemoveRequestedData data: ai.RemoveHousePet(data.houseType, data.instanceId); break;
            // The event carries only the instance id, so the guard fetches the unit that
            // MoveHouseUnit needs.
            case ViewEventHouseUnitMoveRequestedData data when game.GetUnit(data.houseUnitInstanceId) is { } unit:
                game.MoveHouseUnit(unit, data.houseType, data.pos, data.isFaceRight);
                break;
            // Despite its name, decorInstanceId is used here as a unit's instance id: FlipUnit
            // looks it up among the units of the house.
            case ViewEventHouseUnitFlipRequestedData data: FlipUnit(game, data.houseType, data.decorInstanceId); break;
            case ViewEventDecorShopOverlayOpenData: UIDailyDecorShopOverlayExt.Open(context); break;
            case ViewEventDecorShopPurchaseConfirmedData data:
                DailyDecorShopHouseAISubControllerExt.Buy(context, data.decorTemplateId);
                break;
            // This event carries no house type. The preview goes into the house of the decor shop,
            // whichever house is selected.
            case ViewEventDecorShopPreviewRequestedData data:
                ai.PlaceHouseDecorPreview(HouseType.DecorShop, data.decorTemplateId, data.pos, data.scale);
                break;
            case ViewEventHouseChallengeSubmitRequestedData data:
                ai.GetAISubController<ChallengeHouseAISubController>()!.SubmitChallengeHouseToServer(data.challengeDefId, data.texEncoded,
                    UIChallengeSubmitCeremonyExt.Arrive);
                break;
            case ViewEventChallengeVoteStartRequestedData: UIChallengeVoteViewExt.Open(context); break;
            case ViewEventChallengeVoteToServerData data:
                // The lambda captures the game, because the answer arrives through a callback that
                // carries only isIn.
                ai.GetAISubController<ChallengeHouseAISubController>()!.VoteToServer(data.eventId, data.challengeDefId, data.pids,
                    isIn => UIChallengeVoteViewExt.Answer(game, isIn));
                break;
            case ViewEventChallengeGachaRollData: UIChallengeGachaOpeningViewExt.Open(context); break;
            case ViewEventChallengeGachaRerollData: ai.GetAISubController<ChallengeHouseAISubController>()!.WatchAdToRerollGacha(); break;
            case ViewEventChallengeGachaPurchaseData: ai.GetAISubController<ChallengeHouseAISubController>()!.PurchaseGacha(); break;
            case ViewEventFestivalEventViewOpenData data: UIFestivalEventViewExt.Open(game, context.View, data.isLastChance); break;
            // Both requests have the same effect, and no data of the event is needed.
            case ViewEventFestivalAFKRewardClaimRequestedData or ViewEventFestivalBearDropRequestedData:
                Festival.FestivalBear.Empty(game);
                break;
            case ViewEventMergeEventViewOpenData: UIMergeEventViewExt.Open(context); break;
            case ViewEventMergeOrderCompleteRequestedData data:
                ai.GetAISubController<MergeHouseAISubController>()!.CompleteOrder(data.orderId);
                break;
            case ViewEventMergeSellItemData data: MergeItemActions.Sell(game, data.item); break;
            case ViewEventMergeClaimConsumableData data: MergeItemActions.Claim(game, data.item); break;
            case ViewEventMergeDeleteItemData data: MergeItemActions.Delete(game, data.item); break;
            case ViewEventMergeEvolveItemData data: MergeItemActions.Evolve(game, data.item); break;
            // This narrower pattern must stand before the plain one, which would match every
            // bubble event, including those to be paid by WatchAd.
            case ViewEventMergeUnlockBubbleData { costSpec: SpecType.WatchAd } data: MergeItemActions.CatchWithTea(game, data.item); break;
            case ViewEventMergeUnlockBubbleData data: MergeItemActions.Catch(game, data.item); break;
            case ViewEventMergeResetGenCdData data: MergeItemActions.Hurry(game, data.item); break;
            case ViewEventTolStorePurchaseRequestedData data: Buy(ai, data); break;
            // ForceGenerateStore is an optional delegate on the AI. Until it is set, the request
            // does nothing and no warning is logged, since the case has matched.
            case ViewEventTolStoreUpdateRequestedData: ai.ForceGenerateStore?.Invoke(); break;
            // Only views handle these events: there is nothing to do here.
            case ViewEventSetDisplayHouseTypeData or ViewEventHouseDisplayCategoryChangedData or ViewEventGameViewStateChangeRequestedData
                or ViewEventViewDisplayChangeRequestedData:
                break;
            // Reached by a type without a case and by an event whose guard failed, so the warning
            // can also mean that a decor or unit was not found.
            default: Log.Warning($"[HouseViewEventAIHandler] Nobody sees to {eventData.GetType().Name}"); break;
        }
    }

    /// <summary>Passes a purchase on to the garden's shop, together with the chosen way to pay.</summary>
    private static void Buy(HouseGameAI ai, ViewEventTolStorePurchaseRequestedData wanted)
    {
        // The way to pay is stored on the garden's shop, while the purchase passes only the offer
        // id. It must therefore be set before Purchase is invoked.
        if (GameModes.instance?.gardenGameAI.GetAISubController<TolStoreGardenAISubController>() is { } shop)
            shop.payWith = wanted.payWith;
        ai.Purchase?.Invoke(wanted.offerId);
    }

    /// <summary>
    /// Mirrors a decor by changing the sign of its horizontal scale. A scale of (1.5, 1.5) becomes
    /// (-1.5, 1.5), and a second flip restores it, so the size is kept. An unknown house or decor
    /// changes nothing and raises no event.
    /// </summary>
    private static void Flip(HouseGame game, HouseType houseType, long instanceId)
    {
        if (game.houseManager.GetHouse(houseType)?.GetHouseDecor(instanceId) is not { } decor)
            return;
        decor.scale = new Vector2(-decor.scale.X, decor.scale.Y);
        // Raised after the change, so listeners that read the decor see the new scale.
        game.ModelEventHouseDecorFlipped.Invoke(EventDataPool.instance.GetModelEventHouseDecorFlippedData(houseType, instanceId));
    }

    /// <summary>
    /// A unit keeps its direction in a flag, so unlike decor its scale is not touched. An unknown
    /// house or unit is ignored without an event.
    /// </summary>
    private static void FlipUnit(HouseGame game, HouseType houseType, long instanceId)
    {
        if (game.houseManager.GetHouse(houseType)?.GetHouseUnit(instanceId) is not { } placed)
            return;
        placed.isFaceRight = !placed.isFaceRight;
        game.ModelEventHouseUnitFlipped.Invoke(EventDataPool.instance.GetModelEventHouseUnitFlippedData(houseType, instanceId));
    }
}

/// <summary>
/// Passes only changed houses on, and drops other events without a warning. The sub view then
/// rebuilds the room view and informs the panel. Without a view or sub view nothing happens.
/// </summary>
public static class ModelEventHouseAIHandler
{
    public static void GetAndExecute(HouseLogicContext context, EventData eventData)
    {
        if (eventData is ModelEventHouseChangedData data)
            context.View?.GetSubView<HouseSubView>()?.OnModelEventHouseChanged(data);
    }
}
