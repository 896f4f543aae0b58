using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The chest that the bears filled while nobody looked.</summary>
public class AfkRewardsClaimView : GamePanel<GardenGame, GardenGameView>
{
    public enum ClaimRewardState { NoCost = 0, Ads = 1, Cost = 2 }

    public UIResourceInfo? rewardInfo, honeyInfo;
    public UIFillBarMulti? progressBar;
    public Label? claimTimeText, maxTimeText;
    public UICostButton? claimButton, adClaimButton;
    [Calls("OnPremiumClaimButtonClick")] public UICostButton? gemClaimButton;

    /// <summary>How the chest is taken; as it is, until the player chooses better.</summary>
    public ClaimRewardState ClaimState { get; set; }

    /// <summary>It is empty, and only goes.</summary>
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
