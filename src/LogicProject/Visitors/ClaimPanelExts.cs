using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.View;

/// <summary>Small change for nothing, the purse for a cup of tea, the trunk for gems.</summary>
public static class InvestorRewardClaimViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view, LootChest reward)
    {
        double purse = BoostRow.All["Investor"].Value / Rules.InvestorFreeSec;
        Offer(game, gameView, view, view.rewardInfo!, view.claimButton!, null, "Investor/Small", reward.dropCount, 0);
        Offer(game, gameView, view, view.adRewardInfo!, view.adClaimButton!, TeaBreak.Price("Investor"), "Investor/Purse", reward.dropCount * purse, 1);
        Offer(game, gameView, view, view.gemRewardInfo!, view.gemClaimButton!, LootChest.ChestGems(BoostRow.All["Investor"].GemCost), "Investor/Trunk", reward.dropCount * purse * 2, 2);
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) => Visit.LookAway(game, "InvestorUnitTemplate");

    private static void Offer(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view, UIResourceInfo info, UICostButton button, LootChest? price, string term, IdleNum gold, int claimState)
    {
        info.Initialize(game, SpecType.Gold, gold);
        CostButtons.Offer(game, gameView, button, price, term, 1, () =>
        {
            gameView.ViewEventInvestorRewardClaimRequested?.Invoke(EventDataPool.instance.GetViewEventInvestorRewardClaimRequestedData(claimState));
            if (game.GetUnitIdByTemplateId("InvestorUnitTemplate") >= 0)
                return;
            LootGain.FlyFrom(info, game, gameView, LootChest.ChestGold(gold));
            view.RequestClose();
        });
    }
}

/// <summary>Wendel sings, Skipper lends the skates.</summary>
public static class BoostConfirmDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BoostConfirmDialog view, BoostType boostType, LootChest gemCost)
    {
        (view.Type, view.BoostStatus) = (boostType, BoostConfirmDialog.BoostState.NoClaim);
        BoostRow row = BoostRow.All[BoostVisitor.BoostOf(boostType)];
        string time = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(row.DurationSec));
        view.titleText!.Text = CommonUtil.LString("Boost/" + row.Context);
        view.buffText!.Text = CommonUtil.LString($"Boost/{row.Context}Hello");
        view.timeText!.Text = new StringParamLoc($"Boost/{row.Context}Des", row.Value, time);
        view.unitInfo!.Initialize(game, gameView, BoostVisitor.UnitOf(boostType));
        CostButtons.Offer(game, gameView, view.adClaimButton!, TeaBreak.Price(row.Context), "Button/SipTea", 1, () => Claim(gameView, view, 1));
        CostButtons.Offer(game, gameView, view.gemClaimButton!, gemCost, "Button/Claim", 1, () => Claim(gameView, view, 2));
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, BoostConfirmDialog view) => Visit.LookAway(game, BoostVisitor.UnitOf(view.Type));

    private static void Claim(GardenGameView gameView, BoostConfirmDialog view, int claimState)
    {
        if (view.Type == BoostType.HarvestSpd)
            gameView.ViewEventHarvestSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventHarvestSpdBoostRequestedData(claimState));
        else
            gameView.ViewEventMvSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventMvSpdBoostRequestedData(claimState));
        view.RequestClose();
    }
}
