namespace Tolvane.Merrowdale.AI;

/// <summary>Aunt Truffle's visits in the greenhouse. She brings a present, as she does in the main garden.</summary>
public static class PartnerAISubControllerExt
{
    /// <summary>
    /// Key for the play time at which Aunt Truffle's last visit ended. Before her first visit: when the player first entered the
    /// greenhouse.
    /// </summary>
    private const string LastSeen = "LastSeenTruffle";

    /// <summary>
    /// Sets the time until Aunt Truffle's next visit. Play time outside the greenhouse counts as well; otherwise she would never come if
    /// the player stays only a few minutes each time.
    /// </summary>
    public static void Initialize(PartnerAISubController feature, GameLogicContext context)
    {
        PersistVarsManager vars = context.Game.persistVarsManager;
        double now = PlayClock.Now(context.Game), lastSeen = vars.GetVar(LastSeen, now);
        vars.SetVar(LastSeen, lastSeen);
        feature.secTillPartner =
            (float)Math.Max(InvestorGardenAISubControllerExt.SoonSec, BoostRow.All["Investor"].EverySec - (now - lastSeen));
    }

    public static void OnUpdateFourFPS(PartnerAISubController feature, GameLogicContext context, float deltaTime)
    {
        if (feature.partnerInstanceId >= 0)
        {
            if (Visit.IsOver(context, feature.partnerInstanceId, deltaTime))
                feature.DismissPartner();
            return;
        }
        if ((feature.secTillPartner -= deltaTime) > 0 || CropBeds.Of(context.Game).crops.Count == 0)
            return;
        feature.partnerInstanceId = context.Ai.CreateNewPartner("InvestorUnitTemplate",
            CropBeds.Garden(context.Game).loungeFloorDef.GetInvestorPlacementId(), null);
        Unit partner = context.Game.GetUnit(feature.partnerInstanceId)!;
        partner.MoveTo(RoomTables.Visitor);
        partner.SetUnitState(new UnitStateInvestorReward(Visit.StaySec));
    }

    public static LootChest? GetOrGenPartnerReward(this PartnerAISubController feature) =>
        feature.context.Game.GetUnit(feature.partnerInstanceId)?.unitState is UnitStateInvestorReward visit
            ? visit.cachedReward ??= CropBeds.GoldOf(feature.context.Game, Rules.InvestorFreeSec)
            : null;

    public static void ClaimPartnerReward(this PartnerAISubController feature, Action<string?, LootChest?>? doneCallback)
    {
        LootChest? reward = feature.GetOrGenPartnerReward();
        if (reward is not null)
        {
            feature.context.Game.GrantLoot(reward, AnalyticsSource.Partner_Payout);
            feature.context.Game.ModifyPlayerStatInt(PlayerStat.InvestorUsed, 1);
            feature.DismissPartner();
        }
        doneCallback?.Invoke(reward is null ? "Error/NobodyThere" : null, reward);
    }

    public static void DismissPartner(this PartnerAISubController feature)
    {
        GameLogicContext context = feature.context;
        if (context.Game.GetUnit(feature.partnerInstanceId) is { } partner)
            context.Ai.RemoveUnit(partner);
        (feature.partnerInstanceId, feature.secTillPartner) = (-1, (float)BoostRow.All["Investor"].EverySec);
        context.Game.persistVarsManager.SetVar(LastSeen, PlayClock.Now(context.Game));
    }
}
