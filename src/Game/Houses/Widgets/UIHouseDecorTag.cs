namespace Tolvane.Merrowdale.View;

public class UIHouseDecorTag : StyleBadge;

/// <summary>The hearts that the piece brings when it is bought for the first time.</summary>
public class UIHouseDecorInfoUnlockReward : UIHouseDecorInfo
{
    public UIChestInfo? rewardInfo;

    public override void OnInitialize()
    {
        int hearts = GetHouseDecorTemplate() == null ? 0 : Game!.GetHouseDecorUnlockHearts(TemplateId!);
        rewardInfo?.GameObject.SetActive(hearts > 0);
        if (hearts > 0)
            rewardInfo?.Initialize(Game, GameView, LootChest.ChestHeart(new IdleNum(hearts)));
    }

    public override void OnUnload() => rewardInfo?.Unload();
}
