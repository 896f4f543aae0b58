namespace Tolvane.Merrowdale.View;

public class UIHouseDecorTag : StyleBadge;

/// <summary>Shows the hearts that the player gets for buying the piece for the first time.</summary>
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
