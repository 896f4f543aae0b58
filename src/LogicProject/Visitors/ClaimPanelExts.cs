using Lantern;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.View;

/// <summary>The chest of the time away. However it is closed, at least its plain contents are the player's.</summary>
public static class AfkRewardsClaimViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view, long rewardTime, IdleNum rewardCount)
    {
        double longest = TimeAway.LongestPaidSec(game);
        view.rewardInfo!.Initialize(game, SpecType.Gold, rewardCount);
        view.progressBar!.FillAmount = (float)Math.Min(1, rewardTime / longest);
        string time = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Min(rewardTime, longest)));
        view.claimTimeText!.Text = rewardTime >= longest ? new StringParamLoc("Afk/Full", time) : new StringParamLoc("Afk/Time", time);
        view.maxTimeText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(longest));
        Offer(game, gameView, view.claimButton!, null, "Afk/Plain", 1, () => Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.NoCost));
        Offer(game, gameView, view.adClaimButton!, TeaBreak.Price("AfkDouble"), "Afk/WithTea", Rules.AfkTeaMul, () => Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.Ads));
        Offer(game, gameView, view.gemClaimButton!, LootChest.ChestGems(Rules.AfkGemCost), "Afk/WithGems", Rules.AfkGemMul, () => Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.Cost));
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view)
    {
        if (view.ClaimState != (AfkRewardsClaimView.ClaimRewardState)(-1))
            Claim(gameView, view, AfkRewardsClaimView.ClaimRewardState.NoCost);
    }

    public static void OnModelEventAfkRewardsClaimed(GardenGame game, GardenGameView gameView, AfkRewardsClaimView view, ModelEventAfkRewardsClaimedData data)
    {
        view.ClaimState = (AfkRewardsClaimView.ClaimRewardState)(-1);
        LootGain.FlyFrom(view.rewardInfo!, game, gameView, data.reward);
        view.RequestClose();
    }

    internal static void Offer(BaseGame game, BaseGameView gameView, UICostButton button, LootChest? price, string term, double factor, Action onClick)
    {
        button.Initialize(game, gameView, price);
        button.buttonText?.Text = new StringParamLoc(term, factor);
        button.onClick = onClick;
    }

    private static void Claim(GardenGameView gameView, AfkRewardsClaimView view, AfkRewardsClaimView.ClaimRewardState state) =>
        gameView.ViewEventAfkRewardsClaimRequested?.Invoke(EventDataPool.instance.GetViewEventAfkRewardsClaimRequestedData((int)state));
}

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
        AfkRewardsClaimViewExt.Offer(game, gameView, button, price, term, 1, () =>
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
        AfkRewardsClaimViewExt.Offer(game, gameView, view.adClaimButton!, TeaBreak.Price(row.Context), "Button/SipTea", 1, () => Claim(gameView, view, 1));
        AfkRewardsClaimViewExt.Offer(game, gameView, view.gemClaimButton!, gemCost, "Button/Claim", 1, () => Claim(gameView, view, 2));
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

/// <summary>The quest's panel: how far it is, or what there is to take.</summary>
public static class QuestRewardsViewExt
{
    private const float Tall = 960, Middle = 800, Low = 630;

    public static void Initialize(GardenGame game, GardenGameView gameView, QuestRewardsView view)
    {
        Quest quest = view.Quest!;
        bool isDone = QuestHudButtonExt.IsDone(quest);
        view.titleText!.Text = quest.GetDescription();
        view.icon!.Sprite = quest.GetIconSprite();
        ShowProgress(view);
        LootChest[] rewards = quest.rewardChoice!.rewards!;
        for (int i = 0; i < view.rewardInfos.Length; i++)
        {
            view.rewardInfos[i].GameObject.SetActive(i < rewards.Length);
            if (i < rewards.Length)
                view.rewardInfos[i].Initialize(game, rewards[i].specType, rewards[i].dropCount);
        }
        view.buttonFree!.GameObject.SetActive(isDone);
        view.buttonAds!.GameObject.SetActive(isDone);
        bool canRenovate = !isDone && QuestHudButtonExt.CanRenovate(game);
        view.prestigeButton!.GameObject.SetActive(canRenovate);
        Panel.SetHeight(view.buttonFree, isDone ? Tall : canRenovate ? Middle : Low);
        AfkRewardsClaimViewExt.Offer(game, gameView, view.buttonFree, null, "Quest/Plain", 1, () => Claim(gameView, 0));
        AfkRewardsClaimViewExt.Offer(game, gameView, view.buttonAds, quest.rewardChoice.GetCost(0), "Quest/WithTea", Rules.QuestTeaMul, () => Claim(gameView, 1));
    }

    public static void OnModelEventQuestProgressUpdated(GardenGame game, GardenGameView gameView, QuestRewardsView view, ModelEventQuestProgressUpdatedData data)
    {
        if (QuestHudButtonExt.IsDone(view.Quest))
            Initialize(game, gameView, view);
        else
            ShowProgress(view);
    }

    public static void OnPrestigeButtonClick(GardenGame game, GardenGameView gameView, QuestRewardsView view)
    {
        view.RequestClose();
        Panel.Open<GardenPrestigeView>("renovation/map", panel => panel.Initialize(game, gameView));
    }

    public static void OnModelEventQuestCompleted(GardenGame game, GardenGameView gameView, QuestRewardsView view, ModelEventQuestCompletedData data)
    {
        LootChest[] rewards = view.Quest!.rewardChoice!.rewards!;
        for (int i = 0; i < Math.Min(rewards.Length, view.rewardInfos.Length); i++)
            LootGain.FlyFrom(view.rewardInfos[i], game, gameView, rewards[i]);
        view.RequestClose();
    }

    private static void ShowProgress(QuestRewardsView view)
    {
        Quest quest = view.Quest!;
        view.progressText!.Text = new StringParamLoc("Quest/Progress", quest.curProgress, quest.tgtProgress);
        view.progress!.FillAmount = (float)(quest.curProgress / quest.tgtProgress).Standard();
    }

    private static void Claim(GardenGameView gameView, int choice) => gameView.ViewEventQuestClaim?.Invoke(EventDataPool.instance.GetViewEventQuestClaimData(choice));
}
