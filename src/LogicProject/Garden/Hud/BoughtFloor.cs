using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Scrolls to the floor for which the upgrade button buys something, and back after a moment. During quick taps it doesn't scroll again,
/// since each tap may buy for another floor.
/// </summary>
internal static class BoughtFloor
{
    private const float SeenSec = 1.6f;

    private static double pressedAt, restsUntil;

    /// <summary>
    /// Prevents purchases from scrolling the camera for the given seconds, while the game shows something else. Also cancels a pending
    /// scroll back from an earlier purchase.
    /// </summary>
    internal static void GiveWay(float sec) => restsUntil = Clock.Time + sec;

    internal static void Show(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        bool isFresh = Clock.Time - pressedAt > SeenSec;
        button.IsHaveCachedScrollPos &= pressedAt > restsUntil;
        pressedAt = Clock.Time;
        button.ScrollToCachedCoroutine?.Stop();
        if (pressedAt < restsUntil || gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>() is not { } eye)
            return;
        NextPurchase next = NextPurchase.Of(game);
        if (isFresh && next.IsPayable(game) && !eye.IsScrolling
            && gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(next.FloorId ?? "") is { } floor
            && !eye.IsMostlyVisible(floor.GetBounds()))
        {
            if (!button.IsHaveCachedScrollPos)
                (button.IsHaveCachedScrollPos, button.CachedScrollPos) = (true, eye.ScrollPosition);
            eye.MakeVisible(floor.GetBounds());
        }
        if (button.IsHaveCachedScrollPos)
            button.ScrollToCachedCoroutine = button.StartRoutine(Return(eye, button));
    }

    private static IEnumerator Return(GardenCameraControl eye, AutoUpgradeHudButton button)
    {
        UI.UIButton held = button.upgradeButton!.button!;
        // Wait while the pointer is over a button: scrolling could put another floor's button under it.
        for (double end = 0; held.isPressed || Clock.Time < end
            || Pointer.Current.Over.IsAlive() && Pointer.Current.Over.GetComponentInParent<Selectable>() != null;)
        {
            if (held.isPressed)
                end = Clock.Time + SeenSec;
            yield return null;
        }
        button.IsHaveCachedScrollPos = false;
        if (Math.Max(eye.LastMovedByHandAt, restsUntil) < pressedAt)
            eye.ScrollBackTo(button.CachedScrollPos);
    }
}
