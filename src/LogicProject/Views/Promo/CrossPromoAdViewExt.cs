/*
 * Shows a poster for another app and holds back its close button for five seconds. OnOpen starts
 * the wait, and OnClose reports to the caller through onAdClosed, whereas OnUnload drops both
 * callbacks without calling them.
 */
using Lantern;
using Tolvane.CrossPromo;

namespace Tolvane.Merrowdale.View;

/// <summary>A poster that can be read for a moment before it may be closed.</summary>
public static class CrossPromoAdViewExt
{
    private const float UntilClosable = 5;

    public static void OnOpen(CrossPromoAdView panel)
    {
        // Kept above zero even if the clock reads 0, so an open poster differs from the -1 that
        // OnClose sets.
        panel.AdStartTime = Math.Max(float.Epsilon, (float)Clock.UnscaledTime);
        panel.posterImage!.Sprite = CrossPromoAppDef.GetById(panel.AppId)?.appPosters.FirstOrDefault()?.GetSprite();
        panel.finalCardState?.SetActive(false);
        panel.SetCloseButtonDisplay(false);
        Tween.Run(panel, UntilClosable, Ease.Linear, static _ => { }, () => panel.SetCloseButtonDisplay(true), unscaled: true);
    }

    public static void SetCloseButtonDisplay(CrossPromoAdView panel, bool isShow) => panel.closeButton!.GameObject.SetActive(isShow);

    public static void OnCloseButtonClick(CrossPromoAdView panel) => panel.RequestClose();

    public static void RequestClose(CrossPromoAdView panel) { }

    public static void OnClose(CrossPromoAdView panel)
    {
        panel.AdStartTime = -1;
        // The callback is cleared before it runs, so a callback that sets a new onAdClosed does
        // not lose it.
        Action? closed = panel.onAdClosed;
        panel.onAdClosed = null;
        closed?.Invoke();
    }

    public static void OnUnload(CrossPromoAdView panel) => (panel.onAdClosed, panel.onAdClicked) = (null, null);
}
