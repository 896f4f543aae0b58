using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The welcome in a new garden, and the presents for the old one.</summary>
public class GardenPrestigeCeremonyView : GamePanel<GardenGame, GardenGameView>
{
    public Label? gardenNameText, oldFloorCountText, newFloorCountText, renownText;
    public UIObjectPool? starPool, rewardsPool;
    public CropInfo? cropInfo;
    public GameObject? renovatePanel, movePanel;

    /// <summary>What makes the picture dark where the player comes by night.</summary>
    public GameObject? night;

    /// <summary>The new house.</summary>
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
