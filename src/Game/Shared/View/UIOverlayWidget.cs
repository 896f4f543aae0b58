using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for a part of a panel. It is bound to the game while the panel is open.</summary>
public class UIOverlayWidget : Component, IUnloadable
{
    /// <summary>The panel to which the widget belongs. Only needed if the panel isn't on the same object.</summary>
    [Configured] private UIOverlay? overlay_;

    private bool isOpen;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public UIOverlay? Overlay => overlay_ ??= GetComponent<UIOverlay>();

    public void OnOverlayOpen(BaseGame game, BaseGameView? gameView)
    {
        // Do nothing if the panel is open already: opening it again brings it to the front, and also calls this method.
        if (isOpen)
            return;
        (isOpen, Game, GameView) = (true, game, gameView);
        OnOpen();
    }

    public void OnOverlayClose()
    {
        if (!isOpen)
            return;
        isOpen = false;
        OnClose();
        Unload();
    }

    /// <summary>Calls a method of all widgets of a panel, even of inactive ones: those of a closed panel may be inactive already.</summary>
    public static void ForEach(UIOverlay overlay, Action<UIOverlayWidget> call)
    {
        List<UIOverlayWidget> widgets = ListPool<UIOverlayWidget>.Get();
        overlay.GameObject.GetComponentsInChildren(widgets, includeInactive: !overlay.IsOpen);
        foreach (UIOverlayWidget widget in widgets)
            if (widget.Overlay == overlay)
                call(widget);
        ListPool<UIOverlayWidget>.Release(widgets);
    }

    public virtual void Unload()
    {
        OnUnload();
        (Game, GameView) = (null, null);
    }

    public virtual void OnOpen() { }

    public virtual void OnClose() { }

    public virtual void OnUnload() { }

    /// <summary>
    /// Closes the widget if the panel is destroyed without being closed. Otherwise a widget that has hidden the game, for example, would
    /// never show it again.
    /// </summary>
    protected override void Destroyed() => OnOverlayClose();
}

/// <summary>Hides the game while the panel covers the whole screen, so that it isn't drawn for nothing.</summary>
public class UIOverlayWidgetFullScreen : UIOverlayWidget
{
    private string displayId_ = "";

    public override void OnOpen()
    {
        base.OnOpen();
        displayId_ = $"OverlayFullscreen_{Overlay?.InstanceId}";
        Ask(isDisplay: false);
    }

    public override void OnClose()
    {
        Ask(isDisplay: true);
        base.OnClose();
    }

    private void Ask(bool isDisplay) =>
        GameView?.ViewEventViewDisplayChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventViewDisplayChangeRequestedData(displayId_, isDisplay));
}
