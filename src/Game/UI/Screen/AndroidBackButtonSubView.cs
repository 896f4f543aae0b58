using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Handles the Escape key, which closes the frontmost panel. If no panel is open, it quits the game. By default, quitting takes two
/// presses: after the first one, a message asks for the second.
/// </summary>
public class AndroidBackButtonSubView : MetaSubView
{
    private const float FadeSec = 0.35f;

    /// <summary>How many seconds the message waits for the second press.</summary>
    public float waitTime = 1;
    public TolAssetPrefab messageViewPrefab = new();

    private readonly List<AndroidBackButtonHandler> handlers_ = [];
    private bool isPressedOnce_;
    private double waitsUntil;
    private UIOverlay? messageView_;

    public void RegisterBackButtonHandler(AndroidBackButtonHandler? handler)
    {
        if (handler != null)
            handlers_.Add(handler);
    }

    public void UnregisterBackButtonHandler(AndroidBackButtonHandler handler) => handlers_.Remove(handler);

    public void OnBackButtonClick()
    {
        // The second press of Escape hides the message that the first one showed, even if it closes a panel instead of quitting.
        bool isSecond = isPressedOnce_;
        if (isSecond)
            HideTapAgainMessage();
        UIOverlay? front = MetaView!.GetSubView<OverlaySubView>()!.ForemostBelow(messageView_);
        if (handlers_.FindLast(h => h.IsAnswering && h.Overlay == front) is { } handler)
            handler.OnBackButtonClick();
        else if (front != null)
            front.OnCloseButtonClick();
        else if (isSecond || ClientConfig.config is { tapTwiceToExit: false })
            Quit();
        else
            ShowTapAgainMessage();
    }

    public void ShowTapAgainMessage()
    {
        OverlaySubView overlays = MetaView!.GetSubView<OverlaySubView>()!;
        // Replace a message that is still fading out.
        messageView_?.RequestClose();
        messageView_ = overlays.Create<UIOverlay>(messageViewPrefab);
        overlays.OpenCritical(messageView_);
        (isPressedOnce_, waitsUntil) = (true, Clock.UnscaledTime + waitTime);
    }

    public void HideTapAgainMessage()
    {
        isPressedOnce_ = false;
        if (messageView_.IsAlive() && messageView_ is { } message)
            Tween.Run(message, FadeSec, Ease.InExpo, t => message.Widget!.canvasGroup.Alpha = 1 - t, message.RequestClose, unscaled: true);
    }

    private static void Quit()
    {
        Log.Warning("[AndroidBackButtonSubView].OnBackButtonClick: Back button tapped. Quitting");
        GameHost.Current?.Stop();
    }

    protected override void EachFrame()
    {
        if (InputState.WasPressed(Key.Escape))
            OnBackButtonClick();
        else if (isPressedOnce_ && (InputState.IsHeld(0) || Clock.UnscaledTime >= waitsUntil))
            HideTapAgainMessage();
    }

    protected override void Deactivated() => isPressedOnce_ = false;
}

/// <summary>
/// Handles the Escape key while its panel is the frontmost one. A handler that isn't part of a panel is used while no panel is open.
/// </summary>
public class AndroidBackButtonHandler : Component
{
    public UIOverlay? overlay;

    public readonly Signal onBackButtonClick = new();

    public UIOverlay? Overlay => overlay ??= GetComponentInParent<UIOverlay>();

    /// <summary>Whether this handler can handle Escape now. If not, other handlers are tried.</summary>
    public virtual bool IsAnswering => true;

    public virtual void OnBackButtonClick() => onBackButtonClick.Invoke();

    protected override void Activated() => MetaManager.MetaView?.GetSubView<AndroidBackButtonSubView>()?.RegisterBackButtonHandler(this);

    protected override void Deactivated() =>
        MetaManager.MetaView?.GetSubView<AndroidBackButtonSubView>()?.UnregisterBackButtonHandler(this);
}
