/*
 * Shows or hides a prop, and on each upgrade replays its growth from nothing, even if it was
 * already visible.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class PropViewExt
{
    private const float PopSec = 0.5f;

    public static void Initialize(GardenGame game, GardenGameView gameView, PropView view, bool isDisplay)
    {
        view.IsDisplayed = isDisplay;
        view.GameObject.SetActive(isDisplay);
    }

    /// <summary>Shows the prop, and lets each of its pieces grow to full size.</summary>
    public static void UpgradeProp(this PropView view)
    {
        GardenGame game = view.Game!;
        GardenGameView gameView = view.GameView!;
        Initialize(game, gameView, view, isDisplay: true);
        foreach (Transform piece in view.Transform.Children)
        {
            // The default scale is zero. Without this reset, a piece already at full size would
            // have nothing to grow.
            piece.LocalScale = default;
            Tween.Scale(piece, 1, PopSec);
        }
    }
}
