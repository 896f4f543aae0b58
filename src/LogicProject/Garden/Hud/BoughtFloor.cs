using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows the floor that the upgrade button is about, and comes back when the player has seen enough. Whoever taps on quickly is
/// left where they are: the floors change with every tap.
/// </summary>
internal static class BoughtFloor
{
    private const float SeenSec = 1.6f;

    private static double pressedAt;

    internal static void Show(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        bool isFresh = Clock.Time - pressedAt > SeenSec;
        pressedAt = Clock.Time;
        button.ScrollToCachedCoroutine?.Stop();
        NextPurchase next = NextPurchase.Of(game);
        if (!isFresh || !next.IsPayable(game) || EyeOf(gameView) is not { IsScrolling: false } eye
            || gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(next.FloorId ?? "") is not { } floor || eye.IsMostlyVisible(floor.GetBounds()))
            return;
        if (!button.IsHaveCachedScrollPos)
            (button.IsHaveCachedScrollPos, button.CachedScrollPos) = (true, eye.ScrollPosition);
        eye.MakeVisible(floor.GetBounds());
    }

    internal static void GoBack(GardenGameView gameView, AutoUpgradeHudButton button)
    {
        if (button.IsHaveCachedScrollPos && EyeOf(gameView) is { } eye)
            button.ScrollToCachedCoroutine = button.StartRoutine(Return(eye, button));
    }

    private static IEnumerator Return(GardenCameraControl eye, AutoUpgradeHudButton button)
    {
        // What the pointer lies on must not become another floor's button.
        for (double end = Clock.Time + SeenSec; Clock.Time < end || Pointer.Current.Over.IsAlive() && Pointer.Current.Over.GetComponentInParent<Selectable>() != null;)
            yield return null;
        button.IsHaveCachedScrollPos = false;
        if (eye.LastMovedByHandAt < pressedAt)
            eye.ScrollTo(button.CachedScrollPos);
    }

    private static GardenCameraControl? EyeOf(GardenGameView gameView) => gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>();
}
