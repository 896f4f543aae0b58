/*
 * Holds the reward widgets and the lists that sort them by rating, for a hook to fill on
 * initialization.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the rewards for taking part and for good ratings.</summary>
public class UIChallengeInfoRewards : UIChallengeInfo
{
    public UIChestInfo? completeReward;
    public UIObjectPool? starRewardPool;

    public float RatingNormalized { get; set; } = -1;

    public List<UIChestInfo> FourStarRewards { get; set; } = [];

    public List<UIChestInfo> FiveStarRewards { get; set; } = [];

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        completeReward?.Unload();
        starRewardPool?.ReleaseAll();
        // Restores the starting value, so that a reused widget does not begin with the last room's
        // rating.
        RatingNormalized = -1;
        FourStarRewards.Clear();
        FiveStarRewards.Clear();
    }
}
