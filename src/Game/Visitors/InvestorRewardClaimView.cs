/*
 * Shows the investor's reward with three ways to answer. Initialize binds the game and view before
 * its hook fills the panel, and OnClose passes the panel to another hook, which can read
 * ClaimState.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which Aunt Truffle, the investor, gives the player gold.</summary>
public class InvestorRewardClaimView : GamePanel<GardenGame, GardenGameView>
{
    public enum ClaimRewardState { NoClaim = -1, Ads = 1, Cost = 2 }

    public UIResourceInfo? rewardInfo, adRewardInfo, gemRewardInfo;
    /// <summary>
    /// The attribute ties the button to a method by name, as text, so renaming that method means
    /// changing the string too.
    /// </summary>
    [Calls("OnFreeButtonClick")] public UICostButton? claimButton;
    [Calls("OnClaimButtonClick")] public UICostButton? adClaimButton;
    [Calls("OnPremiumClaimButtonClick")] public UICostButton? gemClaimButton;

    public ClaimRewardState ClaimState { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, LootChest reward)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, reward);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);
}
