using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The quest at hand: what is wanted, how far it is and what it brings. A row of beads counts the finished ones up to the next that
/// pays more. When the house can be renovated, the button says so.
/// </summary>
public class QuestHudButton : HeadsUpDisplayButton
{
    public Image? icon, progress;
    public GameObject? mainPanel, inProgressPanel, completedPanel, prestigePanel;
    public Label? descText, curProgressText, maxProgressText;
    public UIChestInfo? rewardInfo, completedRewardInfo;

    /// <summary>What the renovation brings, and where it begins.</summary>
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
