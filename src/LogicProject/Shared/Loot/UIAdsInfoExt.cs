namespace Tolvane.Merrowdale.View;

/// <summary>A tea break can be had again as soon as the kettle sings.</summary>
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

    /// <summary>As long as it is away, the time until it is back runs.</summary>
    public static void OnWaiting(BaseGame game, BaseGameView? gameView, UIAdsInfo info) =>
        info.GetComponent<UICostButton>()?.Refresh(game, gameView);
}
