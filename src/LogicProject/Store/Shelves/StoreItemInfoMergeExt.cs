namespace Tolvane.Merrowdale.View;

/// <summary>Everything that a parcel of several things holds. A badge says that something in it was never on the school's table.</summary>
public static class StoreItemInfoMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        // Where words say what comes, there is no room for pictures.
        LootChest[] goods = info.Offer is { desc.term: null, buy: { } all } ? all : [];
        info.GameObject.SetActive(goods.Length > 1);
        info.anchorAlert?.AddOrRemoveChild(Array.Exists(goods, g => g is { specType: SpecType.MergeBoardItem, dropType: { } item } && !game.mergeEventManager.IsSeen(item)));
        info.rewardInfo?.Initialize(game, gameView, goods.FirstOrDefault());
        info.extraRewardPool?.ReleaseAll();
        foreach (LootChest more in goods.Skip(1))
            info.extraRewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, more);
    }
}
