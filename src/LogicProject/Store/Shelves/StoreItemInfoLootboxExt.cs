using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

/// <summary>A key is shown with the box that it opens; what is in it, and how often, can be seen before anything is paid.</summary>
public static class StoreItemInfoLootboxExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        LootboxTemplate? box = BoxOf(info);
        info.GameObject.SetActive(box != null);
        info.boxNameText?.Text = box?.name ?? default(StringParamLoc);
        info.itemCountText?.Text = box == null || info.Offer!.buy![0] is { specType: SpecType.Lootbox } key
            ? ""
            : new StringParamLoc("Shop/Have", game.GetResourceCount(info.Offer.buy[0].specType));
        OnUpdateFourFPS(game, gameView, info);
    }

    /// <summary>When a daily box comes back.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        TimeSpan left = info.Offer?.GetCDUntil() - ServerTime.Utc ?? TimeSpan.Zero;
        info.resetTimerPanel?.SetActive(left > TimeSpan.Zero);
        if (left > TimeSpan.Zero)
            info.resetTimer?.SetTimeSpan(left);
    }

    public static void OnInfoButtonClick(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info) =>
        LootBoxInfoViewExt.Open(game, gameView, BoxOf(info)!.templateId);

    private static LootboxTemplate? BoxOf(StoreItemInfoLootbox info) =>
        info.Offer?.buy is [{ } first, ..] ? LootboxKeys.BoxOf(first) : null;
}
