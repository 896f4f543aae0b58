using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A part of a panel that works with the game while the panel is open.</summary>
public class UIOverlayWidget : Component, IUnloadable
{
    /// <summary>Its panel, where that isn't on the same object.</summary>
    [Configured] private UIOverlay? overlay_;

    private bool isOpen;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public UIOverlay? Overlay => overlay_ ??= GetComponent<UIOverlay>();

    public void OnOverlayOpen(BaseGame game, BaseGameView? gameView)
    {
        // A panel that comes to the front again is told once more that it opens.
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

    /// <summary>Tells all such parts of a panel. One that is closed but kept is switched off by now, and they with it.</summary>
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

    /// <summary>However the panel goes, what it asked for goes with it.</summary>
    protected override void Destroyed() => OnOverlayClose();
}

/// <summary>Hides the game while its panel covers the whole screen: nothing is drawn that nobody sees.</summary>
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
