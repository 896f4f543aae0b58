using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Scrolls to the floor for which the upgrade button buys something, and back after a moment. During quick taps it doesn't scroll again,
/// since each tap may buy for another floor. After a purchase with a finger, it doesn't scroll back.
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
        // The lounge's perks are for the whole garden.
        if (isFresh && next.IsPayable(game) && !eye.IsScrolling && next.FloorId is { } id and not LoungeFloorDef.LOUNGE_FLOOR_DEF_ID
            && gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(id) is { } floor
            && !eye.IsMostlyVisible(floor.GetBounds()))
        {
            if (!button.IsHaveCachedScrollPos)
                (button.IsHaveCachedScrollPos, button.CachedScrollPos) = (true, eye.ScrollPosition);
            eye.MakeVisible(floor.GetBounds());
        }
        // Nothing shows where a lifted finger will tap next.
        button.IsHaveCachedScrollPos &= !Pointer.Current.IsTouch;
        if (button.IsHaveCachedScrollPos)
            button.ScrollToCachedCoroutine = button.StartRoutine(Return(eye, button));
    }

    /// <summary>
    /// Scrolls back once the pointer rests and lies on no button: otherwise, another floor's button could come under a pointer that is on
    /// its way. If the player has pressed anything else, the garden stays.
    /// </summary>
    private static IEnumerator Return(GardenCameraControl eye, AutoUpgradeHudButton button)
    {
        PointerEvent pointer = Pointer.Current;
        Selectable own = button.upgradeButton!.button!;
        (Vector2 place, Vector2 press, double restsSince) = (pointer.Position, pointer.PressPosition, Clock.Time);
        bool isElsewhere = false;
        for (Selectable? over = own; !isElsewhere && (over != null || Clock.Time - restsSince < SeenSec);)
        {
            yield return null;
            over = pointer.Over.IsAlive() ? pointer.Over.GetComponentInParent<Selectable>() : null;
            isElsewhere = pointer.PressPosition != press && over != own;
            if (pointer.Position != place || over != null)
                restsSince = Clock.Time;
            (place, press) = (pointer.Position, pointer.PressPosition);
        }
        button.IsHaveCachedScrollPos = false;
        if (!isElsewhere && Math.Max(eye.LastMovedByHandAt, restsUntil) < pressedAt)
            eye.ScrollBackTo(button.CachedScrollPos);
    }
}
