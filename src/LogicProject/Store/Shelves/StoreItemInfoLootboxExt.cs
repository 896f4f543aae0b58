using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows the box that belongs to an offered key, so that the player can look at its contents and their odds before buying.
/// </summary>
public static class StoreItemInfoLootboxExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        LootboxTemplate? box = BoxOf(info);
        info.infoButton?.GameObject.SetActive(box != null);
        info.boxNameText?.Text = box?.name ?? default(StringParamLoc);
        OnUpdateFourFPS(game, gameView, info);
    }

    /// <summary>Updates the number of keys that the player has, and the time until a sold-out offer is available again.</summary>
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
