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
    [Calls("OnFreeButtonClick")] public UICostButton? buttonFree;
    [Calls("OnAdsButtonClick")] public UICostButton? buttonAds;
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
        buttonFree?.Unload();
        buttonAds?.Unload();
        adsInfo?.Unload();
        Quest = null;
    }
}
