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

    private float nextUpdateAt_;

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

    // What the stack tells the panel.

    internal void OnModelEventOpen()
    {
        IsOpen = true;
        Widget?.Display();
        OnOpen();
        onOpen.Invoke(this);
    }

    internal void OnModelEventClose()
    {
        IsOpen = false;
        try
        {
            Widget?.Hide();
            OnClose();
            onClose.Invoke(this);
        }
        finally
        {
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
        nextUpdateAt_ -= Clock.Delta;
        if (nextUpdateAt_ <= 0)
        {
            nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
            OnUpdateFourFPS();
        }
        OnUpdate(Clock.Delta);
    }

    protected override void Destroyed()
    {
        // Off the stack first: what else closes on the way is sorted without this panel.
        onDestroy?.Invoke(this);
        OnUnload();
    }
}
