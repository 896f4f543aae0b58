/*
 * Routes events by their type to the code that acts on them, and ignores events without a matching
 * case. One handler calls BringGardener for an unlocked crop; the other sends the view's requests
 * to a sub-controller, a view or RoomTips. Neither keeps state or reports a result: the methods
 * called decide whether a purchase or claim goes through.
 */
namespace Tolvane.Merrowdale.EventsData;

/// <summary>Reacts to changes of the greenhouse's model.</summary>
public static class ModelEventAIHandler
{
    public static void GetAndExecute(GameLogicContext context, EventData eventData)
    {
        if (eventData is ModelEventCropUnlockedData data)
            CoreGameAIExt.BringGardener(context, data.cropTemplateId);
    }
}

/// <summary>Passes the player's requests in the greenhouse to the features that handle them.</summary>
public static class ViewEventAIHandler
{
    public static void GetAndExecute(GameLogicContext context, EventData eventData)
    {
        CoreGameAI ai = context.Ai;
        switch (eventData)
        {
            case ViewEventCropUnlockRequestedData data:
                ai.GetAISubController<CropAISubController>()!.ConsumeCostAndUnlockCrop(data.cropTemplateId);
                break;
            case ViewEventCropLevelUpRequestedData data:
                ai.GetAISubController<CropAISubController>()!.ConsumeCostToLvlUpCrop(data.cropTemplateId);
                break;
            case ViewEventPerkUnlockRequestedData data:
                ai.GetAISubController<PerksAISubController>()!.ConsumeCostToUnlockGardenPerk(data.perkId);
                break;
            case ViewEventWatchAdBoostRequestedData: ai.GetAISubController<PerksAISubController>()!.WatchAdToBoost(static _ => { }); break;
            // Cases for a clicked unit are tried from top to bottom, so the two special ones must
            // stay ahead of the general one. Below it, a click on Mama Bear would only make her
            // talk and never open her presents.
            case ViewEventUnitClickedData data when context.Game.GetUnit(data.unitInstanceId)?.unitState is UnitStateMamaBearReward:
                View.MamaBearRewardSelectViewExt.Open(context, data.unitInstanceId);
                break;
            // The click pays nothing itself. It raises a claim request whose data has the type
            // that the last case handles, and that case claims the reward.
            case ViewEventUnitClickedData data
                when data.unitInstanceId == ai.GetAISubController<PartnerAISubController>()!.partnerInstanceId:
                context.View?.ViewEventPartnerRewardClaimRequested?.Invoke(EventDataPool.instance.GetViewEventMvSpdBoostRequestedData(0));
                break;
            case ViewEventUnitClickedData data
                when context.View?.GetSubView<View.UnitsSubView>()?.GetUnitView(data.unitInstanceId) is { } unit:
                View.BearTalk.Answer(context.View, unit);
                break;
            case ViewEventItemPressedData data: RoomTips.PickUp(context.Game, data.itemInstanceId); break;
            case ViewEventMamaBearRewardSelectedData data:
                ai.GetAISubController<MamaBearAISubController>()!.ClaimMamaBearReward(data.selectIndex, static (_, _) => { });
                break;
            case ViewEventMvSpdBoostRequestedData:
                ai.GetAISubController<PartnerAISubController>()!.ClaimPartnerReward(static (_, _) => { });
                break;
        }
    }
}
