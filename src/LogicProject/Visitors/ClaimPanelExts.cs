/*
 * Fills two overlays, the panel with three gold offers and the dialog for a speed boost, and
 * brings them the result of a claim. A click first stores the claim state in the view and then
 * raises a view event with the same number. Answer later finds the overlay that is still open: an
 * error resets the state and is shown, a success closes the overlay. Closing either one calls
 * Visit.LookAway, which lets the visitor's time run on.
 */
using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.View;

/// <summary>Small change for nothing, the purse for a cup of tea, the trunk for gems.</summary>
public static class InvestorRewardClaimViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view, LootChest reward)
    {
        // Ratio between the paid and the free present. With a Value of 600 and an InvestorFreeSec
        // of 60 it would be 10, so a free present of 500 gold makes a purse of 5000 and a trunk of
        // 10000. ClaimInvestorReward computes the same factors, and both places must agree or the
        // panel promises a different amount than is granted.
        double purse = BoostRow.All["Investor"].Value / Rules.InvestorFreeSec;
        Offer(game, gameView, view, view.rewardInfo!, view.claimButton!, null, "Investor/Small", reward.dropCount, 0);
        Offer(game, gameView, view, view.adRewardInfo!, view.adClaimButton!, TeaBreak.Price("Investor"), "Investor/Purse", reward.dropCount * purse, 1);
        Offer(game, gameView, view, view.gemRewardInfo!, view.gemClaimButton!, LootChest.ChestGems(BoostRow.All["Investor"].GemCost), "Investor/Trunk", reward.dropCount * purse * 2, 2);
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) => Visit.LookAway(game, "InvestorUnitTemplate");

    /// <summary>
    /// A null price marks the free offer. The claimState given here is used twice on a click, as
    /// the view's state and as the event's number.
    /// </summary>
    private static void Offer(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view, UIResourceInfo info, UICostButton button, LootChest? price, string term, IdleNum gold, int claimState)
    {
        info.Initialize(game, SpecType.Gold, gold);
        CostButtons.Offer(game, gameView, button, price, term, 1, () =>
        {
            // The state has to be set before the event is raised, because Answer reads it to
            // choose the row from which the gold flies.
            view.ClaimState = (InvestorRewardClaimView.ClaimRewardState)claimState;
            gameView.ViewEventInvestorRewardClaimRequested?.Invoke(EventDataPool.instance.GetViewEventInvestorRewardClaimRequestedData(claimState));
        });
    }

    /// <summary>The panel waits until tea or gems have been paid, and says why nothing came.</summary>
    internal static void Answer(string? error, LootChest? reward)
    {
        // The player may have closed the panel while the payment was running; then there is
        // nothing to update.
        if (UI.OverlaySubView.instance?.GetOpenedOverlay<InvestorRewardClaimView>() is not { Game: { } game, GameView: { } gameView } view)
            return;
        if (error != null)
        {
            view.ClaimState = InvestorRewardClaimView.ClaimRewardState.NoClaim;
            Panel.Say(error);
            return;
        }
        // The free claim falls into the default case.
        UIResourceInfo info = view.ClaimState switch
        {
            InvestorRewardClaimView.ClaimRewardState.Ads => view.adRewardInfo!,
            InvestorRewardClaimView.ClaimRewardState.Cost => view.gemRewardInfo!,
            _ => view.rewardInfo!,
        };
        LootGain.FlyFrom(info, game, gameView, reward!);
        view.RequestClose();
    }
}

/// <summary>Wendel sings, Skipper lends the skates.</summary>
public static class BoostConfirmDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BoostConfirmDialog view, BoostType boostType, LootChest gemCost)
    {
        (view.Type, view.BoostStatus) = (boostType, BoostConfirmDialog.BoostState.NoClaim);
        // The row's Context serves as the stem of the text keys and as the name for the tea price,
        // while the gem price comes from the caller.
        BoostRow row = BoostRow.All[BoostVisitor.BoostOf(boostType)];
        string time = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(row.DurationSec));
        view.titleText!.Text = CommonUtil.LString("Boost/" + row.Context);
        view.buffText!.Text = CommonUtil.LString($"Boost/{row.Context}Hello");
        view.timeText!.Text = new StringParamLoc($"Boost/{row.Context}Des", row.Value, time);
        view.unitInfo!.Initialize(game, gameView, BoostVisitor.UnitOf(boostType));
        CostButtons.Offer(game, gameView, view.adClaimButton!, TeaBreak.Price(row.Context), "Button/SipTea", 1, () => Claim(gameView, view, 1));
        CostButtons.Offer(game, gameView, view.gemClaimButton!, gemCost, "Button/Claim", 1, () => Claim(gameView, view, 2));
    }

    /// <summary>
    /// Relies on the Type that Initialize stored, since it decides which of the two visitors gets
    /// their time back.
    /// </summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, BoostConfirmDialog view) => Visit.LookAway(game, BoostVisitor.UnitOf(view.Type));

    /// <summary>The dialog waits until tea or gems have been paid, and says why nothing came.</summary>
    internal static void Answer(string? error)
    {
        if (UI.OverlaySubView.instance?.GetOpenedOverlay<BoostConfirmDialog>() is not { } view)
            return;
        if (error == null)
        {
            view.RequestClose();
            return;
        }
        // Without this reset the dialog would still hold the state of the failed claim.
        view.BoostStatus = BoostConfirmDialog.BoostState.NoClaim;
        Panel.Say(error);
    }

    private static void Claim(GardenGameView gameView, BoostConfirmDialog view, int claimState)
    {
        view.BoostStatus = (BoostConfirmDialog.BoostState)claimState;
        // Any type other than HarvestSpd is claimed as MvSpd, the same split that BoostVisitor
        // makes.
        if (view.Type == BoostType.HarvestSpd)
            gameView.ViewEventHarvestSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventHarvestSpdBoostRequestedData(claimState));
        else
            gameView.ViewEventMvSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventMvSpdBoostRequestedData(claimState));
    }
}
