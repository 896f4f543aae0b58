using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that welcomes the player to a new yard, with the rewards for the old one.</summary>
public class YardPrestigeCeremonyView : GamePanel<YardGame, YardGameView>
{
    public Label? yardNameText;
    public TolAssetSpriteRenderer? thumbnailRndr;
    public UIObjectPool? rewardsPool;
    public UIButton? confirmButton;

    public List<UIChestInfo>? RewardViews { get; set; }

    public void Initialize(YardGame game, YardGameView gameView, LootChest[] rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewards);
    }

    public override void OnUnload()
    {
        rewardsPool?.ReleaseAll();
        RewardViews?.Clear();
        base.OnUnload();
    }
}
