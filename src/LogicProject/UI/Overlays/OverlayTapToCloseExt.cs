using Lantern;

namespace Tolvane.UI;

public static class OverlayTapToCloseExt
{
    private const float Grace = 0.35f;

    /// <summary>A tap beside the panel is as good as one on its cross, as soon as it has stood there long enough to be seen.</summary>
    public static void OnOverlayOpened(OverlayTapToClose component, UIOverlay overlay)
    {
        OverlayTapCatcher beside = component.tapCatcher!;
        beside.lockedUntilTime = (float)Clock.Time + Grace;
        beside.onClicked = () =>
        {
            if (Clock.Time >= beside.lockedUntilTime)
                overlay.OnCloseButtonClick();
        };
    }
}
