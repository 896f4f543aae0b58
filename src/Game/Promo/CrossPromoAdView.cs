using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A poster that advertises another part of the game, shown in place of an ad for another app.</summary>
public class CrossPromoAdView : UIOverlay
{
    public UIButton? closeButton;
    public GameObject? finalCardState;
    public Image? posterImage;
    public bool isCtaShown;

    public Action? onAdClosed, onAdClicked;

    public string? AppId { get; private set; }

    public float AdStartTime { get; set; } = -1;

    public bool IsAdPlaying => AdStartTime > 0;

    public void Initialize(string appId, Action? onAdClosed, Action? onAdClicked) =>
        (AppId, this.onAdClosed, this.onAdClicked) = (appId, onAdClosed, onAdClicked);

    /// <summary>Lets the rules decide whether the poster closes.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(this);

    public override void RequestClose()
    {
        base.RequestClose();
        this.Hook().Call(this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(this);
    }

    public override void OnUnload()
    {
        try { this.Hook().Call(this); }
        finally { base.OnUnload(); }
    }
}
