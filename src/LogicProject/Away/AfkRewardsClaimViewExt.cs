using Tolvane.Merrowdale.Away;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel that pays for the time away. If the player closes it without a choice, the free reward is paid.</summary>
public static class AfkRewardsClaimViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view, long rewardTime, IdleNum rewardCount)
    {
        double longest = TimeAway.LongestPaidSec(game);
        IdleNum honey = TimeAway.HoneyFor(game, rewardTime);
        view.rewardInfo!.Initialize(game, SpecType.Gold, rewardCount);
        view.honeyInfo!.GameObject.SetActive(!honey.isZero);
        view.honeyInfo.Initialize(game, SpecType.Honey, honey);
        view.progressBar!.UpdateValue((float)Math.Min(1, rewardTime / longest));
        string time = Span(Math.Min(rewardTime, longest));
        bool isFull = rewardTime >= longest && ResourceViewExt.AreHeartsKnown(game);
        view.claimTimeText!.Text = new StringParamLoc(isFull ? "Afk/Full" : "Afk/Time", time);
        view.maxTimeText!.Text = Span(longest);
        CostButtons.Offer(game, gameView, view.claimButton!, null, "Afk/Plain", 1);
        CostButtons.Offer(game, gameView, view.adClaimButton!, TeaBreak.Price("AfkDouble"), "Quest/WithTea", Rules.AfkTeaMul);
        CostButtons.Offer(game, gameView, view.gemClaimButton!, TimeAway.GemPrice, "Afk/WithGems", Rules.AfkGemMul);
        view.adClaimButton!.GameObject.SetActive(Income.GardenProgress.IsGoldOfUse(game, rewardCount));
        view.gemClaimButton!.GameObject.SetActive(TimeAway.IsWorthGems(game, rewardCount));
    }

    public static void OnClaimButtonClick(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view) =>
        Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.NoCost);

    public static void OnAdClaimButtonClick(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view) =>
        Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.Ads);

    /// <summary>Pays gems for the larger reward. The player must confirm first, since the button is right beside the free one.</summary>
    public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view) =>
        OfferPurchase.AskDear(game, gameView, TimeAway.GemPrice, [LootChest.ChestGold(view.rewardInfo!.Count * Rules.AfkGemMul)],
            () => Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.Cost));

    public static void OnClose(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view)
    {
        if (!view.IsClaimed)
            Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.NoCost);
    }

    public static void OnModelEventAfkRewardsClaimed(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view,
        ModelEventAfkRewardsClaimedData data)
    {
        view.IsClaimed = true;
        LootGain.FlyFrom(view.rewardInfo!, game, gameView, data.reward);
        view.RequestClose();
    }

    /// <summary>
    /// Formats a time span with its two largest units, such as hours and minutes, so that players can plan when to come back.
    /// </summary>
    private static string Span(double sec) => TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(sec), TimeUtil.TimeSpanFormat.SingleLetter);

    private static void Claim(GardenGameView gameView, AfkRewardsClaimView view, AfkRewardsClaimView.ClaimRewardState state)
    {
        view.ClaimState = state;
        gameView.ViewEventAfkRewardsClaimRequested?.Invoke(EventDataPool.instance.GetViewEventAfkRewardsClaimRequestedData((int)state));
    }
}
