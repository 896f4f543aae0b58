using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel of a quest. Once it is finished, the player claims the reward, or a bigger one for a tea break, the game's replacement for a
/// rewarded ad.
/// </summary>
public class QuestRewardsView : GamePanel<GardenGame, GardenGameView>
{
    public Label? titleText, progressText;
    public Image? icon, progress;
    public UIChestInfo[] rewardInfos = [];
    public UIButton? buttonFree, buttonAds;

    /// <summary>The prices of the two buttons above. They only pass on clicks that the player can pay for.</summary>
    [Calls("OnFreeButtonClick")] public UICostButton? costFree;
    [Calls("OnAdsButtonClick")] public UICostButton? costAds;
    public UIAdsInfo? adsInfo;
    public UIButton? showButton, prestigeButton;
    public GameObject? progressPanel;

    public Quest? Quest { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Quest quest)
    {
        Quest = quest;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    protected override void Unloading()
    {
        foreach (UIChestInfo? reward in rewardInfos)
            reward?.Unload();
        costFree?.Unload();
        costAds?.Unload();
        adsInfo?.Unload();
        Quest = null;
    }
}
