using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the gold that the bears earned while the player was away.</summary>
public class AfkRewardsClaimView : GamePanel<GardenGame, GardenGameView>
{
    public enum ClaimRewardState { NoCost = 0, Ads = 1, Cost = 2 }

    public UIResourceInfo? rewardInfo, honeyInfo;
    public UIFillBarMulti? progressBar;
    public Label? claimTimeText, maxTimeText;
    public UICostButton? claimButton, adClaimButton;
    [Calls("OnPremiumClaimButtonClick")] public UICostButton? gemClaimButton;

    /// <summary>
    /// How the player claims the reward: as it is, or increased for gems or a tea break, the game's replacement for a rewarded ad.
    /// </summary>
    public ClaimRewardState ClaimState { get; set; }

    /// <summary>Whether the reward has been claimed. If it hasn't, closing the panel claims it.</summary>
    public bool IsClaimed { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long rewardTime, IdleNum rewardCount)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewardTime, rewardCount);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        rewardInfo?.Unload();
        honeyInfo?.Unload();
        claimButton?.Unload();
        adClaimButton?.Unload();
        gemClaimButton?.Unload();
    }
}
