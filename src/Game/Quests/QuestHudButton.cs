using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows the current quest with its goal, progress and reward. A row of beads counts the finished quests up to the next one with a better
/// reward. When the garden can be renovated, the button offers that instead.
/// </summary>
public class QuestHudButton : HeadsUpDisplayButton
{
    public Image? icon, progress;
    public GameObject? mainPanel, inProgressPanel, completedPanel, prestigePanel;
    public Label? descText, curProgressText, maxProgressText;
    public UIChestInfo? rewardInfo, completedRewardInfo;

    /// <summary>Pool for the rewards of a renovation, which the button shows when the garden can be renovated.</summary>
    public UIObjectPool? prestigeRewardsPool;
    public TolAssetPrefab prestigeViewPrefab = new();

    public Image? numQuestBarFirst, numQuestBarLast;
    public UIObjectPool? numQuestBarMidPool;
    public Color numQuestBarEmptyColor = Color.White, numQuestBarFilledColor = Color.White;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnPostInitialize(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        rewardInfo?.Unload();
        numQuestBarMidPool?.ReleaseAll();
        completedRewardInfo?.Unload();
        prestigeRewardsPool?.ReleaseAll();
    }
}
