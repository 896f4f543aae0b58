/*
 * Holds four garden overlays in which the player collects something: idle rewards, the investor's
 * gold, a boost and a quest's reward. They are opened alike: Initialize binds the garden and its
 * view, then calls a hook with the view and the values to show. In the first three, OnClose calls
 * a further hook, and a state property on the view can carry the player's choice from one hook to
 * the other.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The chest that the bears filled while nobody looked.</summary>
public class AfkRewardsClaimView : GardenOverlay
{
    /// <summary>
    /// Differs from the enums of the next two views: here 0 is a named choice, NoCost, and there is
    /// no -1. Numbers must not be carried over from one to another.
    /// </summary>
    public enum ClaimRewardState { NoCost = 0, Ads = 1, Cost = 2 }

    public UIResourceInfo? rewardInfo;
    public Image? progressBar;
    public Label? claimTimeText, maxTimeText;
    public UICostButton? claimButton, adClaimButton, gemClaimButton;

    public ClaimRewardState ClaimState { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long rewardTime, IdleNum rewardCount)
    {
        // Bound before the hook runs, so that the hook can use the view's own Game and GameView,
        // as OnClose does later.
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewardTime, rewardCount);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);
}

/// <summary>Aunt Truffle opens her purse.</summary>
public class InvestorRewardClaimView : GardenOverlay
{
    public enum ClaimRewardState { NoClaim = -1, Ads = 1, Cost = 2 }

    public UIResourceInfo? rewardInfo, adRewardInfo, gemRewardInfo;
    public UICostButton? claimButton, adClaimButton, gemClaimButton;

    public ClaimRewardState ClaimState { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, LootChest reward)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, reward);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);
}

/// <summary>Wendel or Skipper offers a while of quicker work.</summary>
public class BoostConfirmDialog : GardenOverlay
{
    /// <summary>
    /// The chosen state is kept in BoostStatus, separate from Type, which says what kind of boost
    /// is offered.
    /// </summary>
    public enum BoostState { NoClaim = -1, Ads = 1, Cost = 2 }

    public Label? titleText, buffText, timeText;
    public UIUnitInfo? unitInfo;
    public UICostButton? adClaimButton, gemClaimButton;

    public BoostType Type { get; set; }

    public BoostState BoostStatus { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, BoostType boostType, LootChest gemCost)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, boostType, gemCost);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);
}

/// <summary>What a finished quest brings, plain or three times for a tea break.</summary>
public class QuestRewardsView : GardenOverlay
{
    public Label? titleText, progressText;
    public Image? icon, progress;
    /// <summary>
    /// Starts as an empty array, so a loop over it does nothing until slots are assigned.
    /// </summary>
    public UIResourceInfo[] rewardInfos = [];
    public UICostButton? buttonFree, buttonAds;
    public UIButton? prestigeButton;

    public Quest? Quest { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Quest quest)
    {
        // Set before the hook, which is not given the quest as an argument and has to read it from
        // the view.
        Quest = quest;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }
}
