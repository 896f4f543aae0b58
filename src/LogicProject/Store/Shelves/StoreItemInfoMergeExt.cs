namespace Tolvane.Merrowdale.View;

/// <summary>Everything that a parcel of several things holds. A badge says that something in it was never on the school's table.</summary>
public static class StoreItemInfoMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        // Where words say what comes, there is no room for pictures.
        LootChest[] goods = info.Offer is { desc.term: null, buy: { } all } ? all : [];
        // Where there is room for a button only, one thing alone explains itself, too.
        info.GameObject.SetActive(info.rewardInfo == null || goods.Length > 1);
        info.buttonInfo?.GameObject.SetActive(ItemOf(info) != null);
        info.anchorAlert?.AddOrRemoveChild(
            Array.Exists(goods, g => g is { specType: SpecType.MergeBoardItem, dropType: { } item }
                && !game.mergeEventManager.IsSeen(item)));
        info.rewardInfo?.Initialize(game, gameView, goods.FirstOrDefault());
        info.extraRewardPool?.ReleaseAll();
        foreach (LootChest more in goods.Skip(1))
            info.extraRewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, more);
    }

    /// <summary>All that is known of what comes to the school's table.</summary>
    public static void OnInfoButtonClick(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        if (Core.GameModes.instance?.houseGame is { } house && ItemOf(info) is { } item)
            UIMergeItemInfoViewExt.Open(house, item);
    }

    private static MBItemTemplate? ItemOf(StoreItemInfoMerge info) =>
        MBItemTemplate.GetById(Array.Find(info.Offer?.buy ?? [], static b => b.specType == SpecType.MergeBoardItem)?.dropType);
}
