/*
 * Fills the panel with three gold offers, sends the chosen claim and shows its result. Each click
 * handler passes a fixed number to Claim: 0 for free, 1 for tea, 2 for gems. Claim stores it in
 * the view before raising the event, and Answer reads it back to find the row that the gold flies
 * from.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Panel with Aunt Truffle's offer: some gold for free, more for a tea break, and most for gems.</summary>
public static class InvestorRewardClaimViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view, LootChest reward)
    {
        // Factor from the free to the tea present. With a Value of 600 and an InvestorFreeSec of
        // 60 it would be 10, and the gem present 20 times the free one. ClaimInvestorReward pays
        // by the same factors, so change both together.
        double purse = BoostRow.All["Investor"].Value / Rules.InvestorFreeSec;
        Offer(game, gameView, view.rewardInfo!, view.claimButton!, null, "Investor/Small", reward.dropCount);
        Offer(game, gameView, view.adRewardInfo!, view.adClaimButton!, TeaBreak.Price("Investor"), "Investor/Purse",
            reward.dropCount * purse);
        Offer(game, gameView, view.gemRewardInfo!, view.gemClaimButton!, LootChest.ChestGems(BoostRow.All["Investor"].GemCost),
            "Investor/Trunk", reward.dropCount * purse * 2);
    }

    public static void OnFreeButtonClick(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) =>
        Claim(gameView, view, 0);

    public static void OnClaimButtonClick(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) =>
        Claim(gameView, view, 1);

    public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) =>
        Claim(gameView, view, 2);

    /// <summary>
    /// Lets the visit's time run on, since it stands still while the status is 0.
    /// </summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, InvestorRewardClaimView view) =>
        Visit.LookAway(game, "InvestorUnitTemplate");

    private static void Offer(GardenGame game, GardenGameView gameView, UIResourceInfo info, UICostButton button, LootChest? price,
        string term, IdleNum gold)
    {
        // Hides the whole row and not just the button. The free offer, with a null price, always
        // stays; the paid ones disappear when gold is of no use to the player.
        button.Transform.Parent!.GameObject.SetActive(price == null || Income.GardenProgress.IsGoldOfUse(game));
        info.Initialize(game, SpecType.Gold, gold);
        CostButtons.Offer(game, gameView, button, price, term, 1);
    }

    private static void Claim(GardenGameView gameView, InvestorRewardClaimView view, int claimState)
    {
        view.ClaimState = (InvestorRewardClaimView.ClaimRewardState)claimState;
        gameView.ViewEventInvestorRewardClaimRequested?.Invoke(
            EventDataPool.instance.GetViewEventInvestorRewardClaimRequestedData(claimState));
    }

    /// <summary>Called after the payment: shows the reward and closes the panel, or shows the error.</summary>
    internal static void Answer(string? error, LootChest? reward)
    {
        // If the panel was closed before the payment finished, there is nothing to show.
        if (UI.OverlaySubView.instance?.GetOpenedOverlay<InvestorRewardClaimView>() is not { Game: { } game, GameView: { } gameView } view)
            return;
        if (error != null)
        {
            // The claim failed, so the view must not keep it as the chosen one.
            view.ClaimState = InvestorRewardClaimView.ClaimRewardState.NoClaim;
            Panel.Say(error);
            return;
        }
        // The free present has no case of its own and uses the default row.
        UIResourceInfo info = view.ClaimState switch
        {
            InvestorRewardClaimView.ClaimRewardState.Ads => view.adRewardInfo!,
            InvestorRewardClaimView.ClaimRewardState.Cost => view.gemRewardInfo!,
            _ => view.rewardInfo!,
        };
        Audio.GardenSounds.Unwrap();
        LootGain.FlyFrom(info, game, gameView, reward!);
        view.RequestClose();
    }
}
