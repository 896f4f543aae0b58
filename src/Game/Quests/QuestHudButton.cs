using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The quest at hand: how far it is, or its reward when it is done. A row of beads counts the finished ones up to the next that
/// pays more. When the house can be renovated, the button says so.
/// </summary>
public class QuestHudButton : HeadsUpDisplayButton
{
    public Image? icon, progress;
    public GameObject? inProgressPanel, completedPanel, prestigePanel;
    public UIResourceInfo? completedRewardInfo;

    /// <summary>What the renovation brings.</summary>
    public UIObjectPool? prestigeRewardsPool;
    public Image[] numQuestBars = [];
    public Color numQuestBarEmptyColor = Color.White, numQuestBarFilledColor = Color.White;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        completedRewardInfo?.Unload();
        prestigeRewardsPool?.ReleaseAll();
    }

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}
