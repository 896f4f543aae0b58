namespace Tolvane.Merrowdale.View;

/// <summary>Shows all goods of an offer. An alert marks offers with an item that the player has never had on the merge board.</summary>
public static class StoreItemInfoMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        // Offers that have a description show it instead of icons for their goods.
        LootChest[] goods = info.Offer is { desc.term: null, buy: { } all } ? all : [];
        // Hide this view if its icons would show only a single item. The variant without icons, which has just an info button, stays.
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

    /// <summary>Opens the panel with details of the offered merge item.</summary>
    public static void OnInfoButtonClick(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        if (Core.GameModes.instance?.houseGame is { } house && ItemOf(info) is { } item)
            UIMergeItemInfoViewExt.Open(house, item);
    }

    private static MBItemTemplate? ItemOf(StoreItemInfoMerge info) =>
        MBItemTemplate.GetById(Array.Find(info.Offer?.buy ?? [], static b => b.specType == SpecType.MergeBoardItem)?.dropType);
}
