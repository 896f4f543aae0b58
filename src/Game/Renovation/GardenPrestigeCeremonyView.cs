using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that welcomes the player to a new garden, with the rewards for the old one.</summary>
public class GardenPrestigeCeremonyView : GamePanel<GardenGame, GardenGameView>
{
    public Label? gardenNameText, oldFloorCountText, newFloorCountText, renownText;
    public UIObjectPool? starPool, rewardsPool;
    public CropInfo? cropInfo;
    public GameObject? renovatePanel, movePanel;

    /// <summary>A dark layer with stars behind the picture of the garden, shown for gardens by night.</summary>
    public GameObject? night;

    public Image? house;
    public UIButton? confirmButton;

    public List<UIChestInfo>? RewardViews { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, LootChest[] rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewards);
    }

    protected override void Unloading()
    {
        starPool?.ReleaseAll();
        rewardsPool?.ReleaseAll();
        cropInfo?.Unload();
        RewardViews?.Clear();
    }
}
