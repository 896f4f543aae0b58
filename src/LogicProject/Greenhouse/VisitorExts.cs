/*
 * Runs two visitors who hand out presents. Mama Bear goes from sleep through ordering and lunch to
 * a state that holds her choices; claiming one puts her back to sleep until a stored time. Aunt
 * Truffle follows the countdown in secTillPartner: she appears once it has run out and a crop
 * exists, and leaves when her visit is over or her gold is claimed, which restarts the countdown.
 * Both keep the reward in the unit's state, so it is lost when that state is replaced or the unit
 * removed.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>Mama Bear wakes up hungry. After lunch she has three presents, and gives one.</summary>
public static class MamaBearAISubControllerExt
{
    private const string MamaBear = "MamaBearGuestUnitTemplate";
    private const int Gems = 5, Honey = 10;

    public static void Initialize(MamaBearAISubController feature, GameLogicContext context) =>
        context.Game.GetUnit(context.Ai.CreateNewGuest(MamaBear, LoungeFloorDef.GetMamaBearTablePlacementId(), null))!.MoveTo(GardenPlaces.BehindCounter);

    /// <summary>She orders as soon as she is awake, and nods off again when she has given her present. Where nothing grows yet she gives it without lunch.</summary>
    internal static Unit? ComeToTheTable(GameLogicContext context, bool isAnythingThere)
    {
        if (context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(MamaBear)) is not { } mama)
            return null;
        MamaBearAISubController feature = context.Ai.GetAISubController<MamaBearAISubController>()!;
        // In any other state she is busy with her lunch or her presents, so she is returned
        // unchanged and the caller moves her order along.
        if (mama.unitState is not (null or UnitStateMamaBearHibernate))
            return mama;
        if (ServerTime.Unix < feature.GetMamaBearReadyAtUnix())
        {
            // Only a missing state is filled in, so that a sleeping bear doesn't get a new state
            // at each update.
            if (mama.unitState == null)
                mama.SetUnitState(new UnitStateMamaBearHibernate(feature.GetMamaBearReadyAtUnix()));
        }
        else if (isAnythingThere)
            mama.SetUnitState(new UnitStateWaitToOrder());
        else
            feature.GetOrGenMamaBearReward();
        return mama;
    }

    internal static void OnServed(GameLogicContext context, Unit mama)
    {
        // She must stop waiting first, because no presents are made for a guest who still waits or
        // orders.
        mama.SetUnitState(new UnitStateIdle());
        context.Ai.GetAISubController<MamaBearAISubController>()!.GetOrGenMamaBearReward();
    }

    /// <summary>Fixed with the first look; empty while she sleeps or waits for her lunch.</summary>
    public static LootChoice[] GetOrGenMamaBearReward(MamaBearAISubController feature, GameLogicContext context)
    {
        if (ServerTime.Unix < feature.GetMamaBearReadyAtUnix() || context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(MamaBear)) is not { unitState: not (UnitStateWait or UnitStateOrdering) } mama)
            return [];
        // The choices are made once and kept in her state, so the gold on offer stays the same
        // however often this is called before the claim.
        if (mama.unitState is not UnitStateMamaBearReward reward)
            mama.SetUnitState(reward = new UnitStateMamaBearReward([
                new LootChoice(CropBeds.GoldOf(context.Game, BoostRow.All["Investor"].Value)),
                new LootChoice(LootChest.ChestGems(Gems)),
                new LootChoice(new LootChest(SpecType.Honey, new IdleNum(Honey))),
            ]));
        return reward.choice;
    }

    public static void ClaimMamaBearReward(MamaBearAISubController feature, GameLogicContext context, int selection, Action<string?, LootChest[]?>? doneCallback)
    {
        LootChoice[] choices = feature.GetOrGenMamaBearReward();
        // Also catches a claim that comes too early or twice: the list is then empty, so no index
        // is valid. With her three presents, 0 to 2 pass.
        if (!ArrayUtil.IsValidIndex(selection, choices.Length))
        {
            doneCallback?.Invoke("Error/NoChoice", null);
            return;
        }
        LootChest[] presents = choices[selection].rewards!;
        long awakeAt = ServerTime.Unix + (long)BoostRow.All["Investor"].RefillSec;
        // She is put to sleep before the loot is granted, so a second claim made during the grant
        // finds no choices.
        feature.SetMamaBearReadyAtUnix(awakeAt);
        context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(MamaBear))!.SetUnitState(new UnitStateMamaBearHibernate(awakeAt));
        foreach (LootChest present in presents)
            context.Game.GrantLoot(present, AnalyticsSource.Bear_MamaHoneyGrant);
        doneCallback?.Invoke(null, presents);
    }
}

/// <summary>Aunt Truffle looks in with her purse, as she does in the tower.</summary>
public static class PartnerAISubControllerExt
{
    public static void Initialize(PartnerAISubController feature, GameLogicContext context) => feature.secTillPartner = (float)BoostRow.All["Investor"].EverySec;

    public static void OnUpdateFourFPS(PartnerAISubController feature, GameLogicContext context, float deltaTime)
    {
        if (feature.partnerInstanceId >= 0)
        {
            if (Visit.IsOver(context, feature.partnerInstanceId, deltaTime))
                feature.DismissPartner();
            return;
        }
        // Without crops the countdown keeps falling below zero, so she comes at the first update
        // after one exists.
        if ((feature.secTillPartner -= deltaTime) > 0 || CropBeds.Of(context.Game).crops.Count == 0)
            return;
        feature.partnerInstanceId = context.Ai.CreateNewPartner("InvestorUnitTemplate", LoungeFloorDef.GetInvestorPlacementId(), null);
        Unit partner = context.Game.GetUnit(feature.partnerInstanceId)!;
        partner.MoveTo(RoomTables.Visitor);
        partner.SetUnitState(new UnitStateInvestorReward(Visit.StaySec));
    }

    /// <summary>
    /// The first call works out the gold and caches it in the visit's state; later calls return the
    /// same chest. Null if nobody is visiting.
    /// </summary>
    public static LootChest? GetOrGenPartnerReward(PartnerAISubController feature, GameLogicContext context) =>
        context.Game.GetUnit(feature.partnerInstanceId)?.unitState is UnitStateInvestorReward visit ? visit.cachedReward ??= CropBeds.GoldOf(context.Game, Rules.InvestorFreeSec) : null;

    public static void ClaimPartnerReward(PartnerAISubController feature, GameLogicContext context, Action<string?, LootChest?>? doneCallback)
    {
        LootChest? reward = feature.GetOrGenPartnerReward();
        if (reward is not null)
        {
            context.Game.GrantLoot(reward, AnalyticsSource.Partner_Payout);
            feature.DismissPartner();
        }
        doneCallback?.Invoke(reward is null ? "Error/NobodyThere" : null, reward);
    }

    /// <summary>
    /// The unit is looked up before its ID is reset. The -1 marks that nobody is visiting and lets
    /// the countdown run again, even if the unit was gone already.
    /// </summary>
    public static void DismissPartner(PartnerAISubController feature, GameLogicContext context)
    {
        if (context.Game.GetUnit(feature.partnerInstanceId) is { } partner)
            context.Ai.RemoveUnit(partner);
        (feature.partnerInstanceId, feature.secTillPartner) = (-1, (float)BoostRow.All["Investor"].EverySec);
    }
}
