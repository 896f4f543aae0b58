using Lantern;

namespace Tolvane.UI;

public static class OverlayTapToCloseExt
{
    private const float Grace = 0.35f;

    /// <summary>
    /// Closes the panel when the player taps beside it. This works only after the panel has been open long enough for the player to notice
    /// it.
    /// </summary>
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

    /// <summary>Sets whether a tap beside the panel closes it. It shouldn't while closing costs the player something.</summary>
    internal static void AllowTapToClose(this UIOverlay overlay, bool isAllowed) =>
        overlay.GetComponent<OverlayTapToClose>()?.tapCatcher!.GameObject.SetActive(isAllowed);

    /// <summary>
    /// Makes the panel's buttons the only way to close it. Escape then does nothing, neither to this panel nor to what is behind it.
    /// </summary>
    internal static void AllowOnlyButtonsToClose(this UIOverlay overlay)
    {
        overlay.AllowTapToClose(false);
        overlay.GameObject.AddComponent<AndroidBackButtonHandler>();
    }
}
