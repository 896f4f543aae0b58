using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

/// <summary>A key is shown with the box that it opens; what is in it, and how often, can be seen before anything is paid.</summary>
public static class StoreItemInfoLootboxExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        LootboxTemplate? box = BoxOf(info);
        info.infoButton?.GameObject.SetActive(box != null);
        info.boxNameText?.Text = box?.name ?? default(StringParamLoc);
        OnUpdateFourFPS(game, gameView, info);
    }

    /// <summary>How many keys there are, which may be used beside the offer, and when what is sold out for today comes back.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        info.itemCountText?.Text = info.Offer?.buy is [{ specType: not SpecType.Lootbox } key, ..] && BoxOf(info) != null
            ? new StringParamLoc("Shop/Have", game.GetResourceCount(key.specType))
            : "";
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
