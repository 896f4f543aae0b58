namespace Tolvane.Merrowdale.View;

/// <summary>Shows whether a tea break is available and, if not, the time until the next one.</summary>
public static class UIAdsInfoExt
{
    public static void Initialize(BaseGame game, BaseGameView? gameView, UIAdsInfo info, LootChest adsChest) =>
        info.IsAdsReady = info.IsCanShowAds();

    public static bool IsCanShowAds(BaseGame game, BaseGameView? gameView, UIAdsInfo info) =>
        TeaBreak.IsReady(game, info.Chest!.dropType ?? "");

    public static void UpdateUI(BaseGame game, BaseGameView? gameView, UIAdsInfo info)
    {
        info.IsAdsReady = info.IsCanShowAds();
        OnWaiting(game, gameView, info);
    }

    /// <summary>Updates the cost button, which shows the time until the next tea break.</summary>
    public static void OnWaiting(BaseGame game, BaseGameView? gameView, UIAdsInfo info) =>
        info.GetComponent<UICostButton>()?.Refresh(game, gameView);
}
