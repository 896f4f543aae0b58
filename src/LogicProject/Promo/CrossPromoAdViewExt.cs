using Lantern;
using Tolvane.CrossPromo;

namespace Tolvane.Merrowdale.View;

/// <summary>Full-screen poster that can be shown in place of a tea break. It can be closed only after some seconds.</summary>
public static class CrossPromoAdViewExt
{
    private const float UntilClosable = 5;

    public static void OnOpen(CrossPromoAdView panel)
    {
        panel.AdStartTime = Math.Max(float.Epsilon, (float)Clock.UnscaledTime);
        panel.posterImage!.Sprite = CrossPromoAppDef.GetById(panel.AppId)?.appPosters.FirstOrDefault()?.GetSprite();
        CrossPromoAppInfo card = panel.GetComponent<CrossPromoAppInfo>()!;
        card.Initialize(panel.AppId!);
        card.onClick = _ =>
        {
            panel.onAdClicked?.Invoke();
            panel.RequestClose();
        };
        panel.SetCloseButtonDisplay(false);
        Tween.Run(panel, UntilClosable, Ease.Linear, static _ => { }, () => panel.SetCloseButtonDisplay(true), unscaled: true);
    }

    /// <summary>Shows or hides the close button and the button that leads to the advertised place.</summary>
    public static void SetCloseButtonDisplay(this CrossPromoAdView panel, bool isShow)
    {
        panel.isCtaShown = isShow;
        panel.closeButton!.GameObject.SetActive(isShow);
        panel.finalCardState!.SetActive(isShow);
    }

    public static void OnCloseButtonClick(CrossPromoAdView panel)
    {
        if (panel.isCtaShown)
            panel.RequestClose();
    }

    public static void OnClose(CrossPromoAdView panel)
    {
        panel.AdStartTime = -1;
        Action? closed = panel.onAdClosed;
        panel.onAdClosed = null;
        closed?.Invoke();
    }

    public static void OnUnload(CrossPromoAdView panel) => (panel.onAdClosed, panel.onAdClicked) = (null, null);
}
