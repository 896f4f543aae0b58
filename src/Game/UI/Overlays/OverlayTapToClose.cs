using Lantern;

namespace Tolvane.UI;

/// <summary>Catches taps beside a panel. It lies behind everything else in its parent.</summary>
public class OverlayTapCatcher : Component, IPointerClick
{
    public Action? onClicked;

    /// <summary>Taps before this time are not meant for it.</summary>
    [RuntimeOnly] public float lockedUntilTime;

    public void OnPointerClick(PointerEvent e)
    {
        if (Clock.Time >= lockedUntilTime)
            onClicked?.Invoke();
    }

    protected override void Created()
    {
        Fill area = GetComponent<Fill>() ?? GameObject.AddComponent<Fill>();
        (area.Color, area.HitTarget) = (Color.Clear, true);
    }

    protected override void ParentChanged()
    {
        ((RectTransform)Transform).Stretch();
        Transform.SetAsFirstSibling();
    }
}

/// <summary>A tap beside the panel closes it, as soon as it has stood there long enough to be seen.</summary>
public class OverlayTapToClose : Component
{
    private const float Grace = 0.35f;

    public OverlayTapCatcher? tapCatcher;

    public UIOverlay? Overlay => GetComponent<UIOverlay>();

    protected override void Activated()
    {
        if (tapCatcher == null)
            return;
        tapCatcher.lockedUntilTime = (float)Clock.Time + Grace;
        tapCatcher.onClicked = () => Overlay?.RequestClose();
    }
}
