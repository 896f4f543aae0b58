using Lantern;

namespace Tolvane.UI;

/// <summary>A panel that opens over the game. The overlay stack opens, orders and closes it.</summary>
public class UIOverlay : Component, IUnloadable
{
    [Configured] private string m_id = "";

    public bool dimBackground = true, destroyOnClose = true;
    public readonly Signal<UIOverlay> onOpen = new(), onFocus = new(), onUnfocus = new(), onClose = new();

    public Action<UIOverlay>? onCloseRequested;
    public Action<UIOverlay>? onDestroy;

    private Ticker tickFourFPS = Ticker.FourFPS;
    private Tween leaving_;
    private bool isLeaving_;

    public string id { get => m_id; set => m_id = value; }

    public bool IsOpen { get; private set; }

    public uint InstanceId { get; private set; }

    public Canvas Canvas => GetComponent<Canvas>() ?? GameObject.AddComponent<Canvas>();

    public Raycaster? GraphicRaycaster => GetComponent<Raycaster>();

    public UIWidget? Widget => GetComponent<UIWidget>();

    public void SetInstanceId(uint instanceId) => InstanceId = instanceId;

    public virtual void Unload() => OnUnload();

    public virtual void OnCloseButtonClick() => RequestClose();

    public virtual bool IsReady() => true;

    public virtual void RequestClose()
    {
        if (IsCanClose())
            onCloseRequested?.Invoke(this);
    }

    public virtual bool IsCanClose() => true;

    public virtual void OnOpen() { }

    public virtual void OnFocus() { }

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnUnfocus() { }

    public virtual void OnClose() { }

    public virtual void OnUnload() { }

    // Internal methods for the overlay stack.

    internal void OnModelEventOpen()
    {
        leaving_.Stop();
        (IsOpen, isLeaving_) = (true, false);
        Widget?.Display();
        OnOpen();
        onOpen.Invoke(this);
        if (!Pointer.IsAnswering)
            GetComponent<PanelEntrance>()?.ShowBeforeAsking();
    }

    /// <summary>
    /// Closes the panel at once, although its picture may still fade out. OnClose isn't called if a restart of the game removes the panel,
    /// since dialogs treat that call as the player's answer.
    /// </summary>
    internal void OnModelEventClose(bool isSeenLeaving, bool isClearedAway)
    {
        IsOpen = false;
        PanelEntrance? way = isSeenLeaving && GameObject.IsActive ? GetComponent<PanelEntrance>() : null;
        isLeaving_ = way != null && Widget != null;
        try
        {
            if (!isLeaving_)
                Widget?.Hide();
            if (isClearedAway)
                return;
            OnClose();
            onClose.Invoke(this);
        }
        finally
        {
            if (isLeaving_)
                leaving_ = way!.Leave(Widget!.canvasGroup, End);
            else
                End();
        }

        void End()
        {
            if (isLeaving_)
                Widget!.Hide();
            isLeaving_ = false;
            if (destroyOnClose)
                GameObject.Destroy(GameObject);
        }
    }

    internal void OnModelEventFocus()
    {
        OnFocus();
        onFocus.Invoke(this);
    }

    internal void OnModelEventUnfocus()
    {
        OnUnfocus();
        onUnfocus.Invoke(this);
    }

    protected override void EachFrame()
    {
        if (isLeaving_)
            return;
        if (tickFourFPS.Advance(Clock.Delta, out _))
            OnUpdateFourFPS();
        OnUpdate(Clock.Delta);
    }

    protected override void Destroyed()
    {
        // Remove this panel from the overlay stack first: otherwise the stack would still update it if OnUnload closes another panel.
        onDestroy?.Invoke(this);
        OnUnload();
    }
}
