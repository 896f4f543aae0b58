namespace Tolvane.Merrowdale.AI;

/// <summary>Updates the garden, creates its units, and shows tea breaks.</summary>
public static class GardenGameAIExt
{
    public static void Initialize(GardenLogicContext context)
    {
        if (context.Game is not LTEGardenGame eventGarden)
            return;
        Events.EventCards.Watch(eventGarden);
        Events.EventGarden.CountDeeds(eventGarden);
        Events.EventGoals.Pay(eventGarden);
    }

    public static void OnUpdate(GardenLogicContext context, float deltaTime)
    {
        DeepLinkGardenGameAISubControllerExt.FollowLink(context);
        BearPause.Follow(context);
    }

    public static void OnUpdate10FPS(GardenLogicContext context, float deltaTime10FPS)
    {
        context.Ai.aiDispatchCore.OnUpdate10FPS(context, deltaTime10FPS);
        Letters.OnUpdate(context.Game);
        EndlessOfferGardenAISubControllerExt.Of(context).OnUpdateFourFPS(deltaTime10FPS);
    }

    /// <summary>
    /// Shows a tea break, the game's own form of a rewarded ad. Without a screen, as in simulations, it counts as taken at once.
    /// </summary>
    public static void ShowAd(GardenLogicContext context, string adViewContext, Action<AdViewState> doneCallback)
    {
        if (!TeaBreak.CanHave(context.Game, adViewContext))
        {
            doneCallback(AdViewState.Unavailable);
            return;
        }
        if (context.View == null || TolAdsSubManager.instance is not { } breaks)
        {
            Answer(AdViewState.Success);
            return;
        }
        breaks.ShowAd(adViewContext, Answer);

        // Reports the result. Only a completed tea break counts against the offer's limited number of uses, or costs a voucher.
        void Answer(AdViewState state)
        {
            if (state == AdViewState.Success)
                TeaBreak.Spend(context.Game, adViewContext);
            doneCallback(state);
            if (state == AdViewState.Success)
                Tell(context, adViewContext);
        }
    }

    private static void Tell(GardenLogicContext context, string adViewContext)
    {
        ModelEventAdViewSuccess seen = EventDataPool.instance.GetModelEventAdViewSuccess(adViewContext);
        context.Game.ModelEventAdViewSuccess.Invoke(seen);
        foreach (AISubController feature in context.Ai.aiSubControllers)
            feature.OnAdView(seen);
    }

    // The CreateNew methods create a unit and return its instance ID.

    public static long CreateNewAvatar(this GardenGameAI ai, string unitTemplateId, string spawnPlacementId,
        string? defaultAIDispatcherId = null) =>
        BringToLounge(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    public static long CreateNewStaff(this GardenGameAI ai, string floorId, string unitTemplateId, string spawnPlacementId,
        string? defaultAIDispatcherId) =>
        Arrivals.Bring(ai.context, floorId, unitTemplateId, Arrivals.PixelOf(spawnPlacementId), defaultAIDispatcherId).instanceId;

    public static long CreateNewGuest(this GardenGameAI ai, string floorId, string unitTemplateId, string spawnPlacementId,
        float awakeSecOverride, string? defaultAIDispatcherId)
    {
        Unit guest = Arrivals.Bring(ai.context, floorId, unitTemplateId, Arrivals.PixelOf(spawnPlacementId), defaultAIDispatcherId);
        guest.ai.awakeSecLeft = awakeSecOverride;
        return guest.instanceId;
    }

    public static long CreateNewPet(this GardenGameAI ai, string petUnitTemplateId, string spawnPlacementId) =>
        BringToLounge(ai.context, petUnitTemplateId, spawnPlacementId, null);

    public static long CreateNewStoryUnit(this GardenGameAI ai, string storyUnitTemplateId) =>
        Arrivals.Visit(ai.context, storyUnitTemplateId).instanceId;

    public static long CreateNewInvestor(this GardenGameAI ai) => Arrivals.Visit(ai.context, "InvestorUnitTemplate").instanceId;

    public static long CreateNewHarvestSpd(this GardenGameAI ai) => Arrivals.Visit(ai.context, "WendelBoostUnitTemplate").instanceId;

    public static long CreateNewBattlePassSpecialGuest(this GardenGameAI ai, string unitTemplateId, string spawnPlacementId,
        string? defaultAIDispatcherId) =>
        BringToLounge(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    /// <summary>
    /// Takes one of the player's bears back from the yard, where it has rested. Does nothing if the bear is here already.
    /// </summary>
    public static void AcceptUnitTransfer(GardenLogicContext context, Unit unit)
    {
        if (context.Game.IsHaveUnitByTemplateId(unit.templateId))
            return;
        unit.ai.ClearAIActions();
        unit.ai.SetDataStoreValue(AvatarDispatch.BackFromYard, true);
        Arrivals.Enter(context, context.Game.floorManager.GetOrAddFloor(context.Game.Template.loungeFloorDef.defId), unit,
            GardenPlaces.Exit);
    }

    /// <summary>Leaves the finished garden for the next one.</summary>
    public static void Prestige(this GardenGameAI ai) => ai.context.Ai.GetAISubController<PrestigeGardenAISubController>()?.Prestige();

    private static long BringToLounge(GardenLogicContext context, string unitTemplateId, string placementId, string? dispatcherId) =>
        Arrivals.Bring(context, context.Game.Template.loungeFloorDef.defId, unitTemplateId, Arrivals.PixelOf(placementId),
            dispatcherId).instanceId;
}
