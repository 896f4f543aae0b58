using Lantern;

namespace Tolvane.UI;

/// <summary>Catches taps beside a panel. It lies behind everything else in its parent.</summary>
public class OverlayTapCatcher : Component, IPointerClick
{
    public Action? onClicked;

    /// <summary>The <see cref="Clock.Time"/> until which taps are ignored; set and checked by the rules.</summary>
    [RuntimeOnly] public float lockedUntilTime;

    public void OnPointerClick(PointerEvent e) => onClicked?.Invoke();

    protected override void Created()
    {
        Fill area = GetComponent<Fill>() ?? GameObject.AddComponent<Fill>();
        (area.Color, area.HitTarget) = (Color.Clear, true);
    }

    protected override void FirstFrame()
    {
        if (GetComponentInParent<Canvas>() == null)
            Log.Error("[OverlayTapCatcher] Must be parented under a Canvas", this);
    }

    protected override void ParentChanged()
    {
        ((RectTransform)Transform).Stretch();
        Transform.SetAsFirstSibling();
    }
}

/// <summary>Lets the rules decide what a tap beside an open panel does.</summary>
public class OverlayTapToClose : Component
{
    public OverlayTapCatcher? tapCatcher;

    public UIOverlay? Overlay => GetComponent<UIOverlay>();

    protected override void Created()
    {
        if (tapCatcher == null)
        {
            tapCatcher = new GameObject("Beside", isRect: true).AddComponent<OverlayTapCatcher>();
            tapCatcher.Transform.SetParent(Transform, keepWorldPosition: false);
        }
        Overlay?.onOpen.AddListener(OnOverlayOpened);
    }

    protected override void Destroyed() => Overlay?.onOpen.RemoveListener(OnOverlayOpened);

    private void OnOverlayOpened(UIOverlay overlay) => this.Hook().Call(this, overlay);
}
