/*
 * Shows a reward's amount and icon at a position, then lets them rise and fade until the view is
 * released.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class FlyingLootLabelViewExt
{
    public static void Initialize(BaseGame game, BaseGameView? gameView, FlyingLootLabelView view, Vector3 worldPosition, LootChest loot)
    {
        // Gold tokens show their value in gold; a worth of zero means showing the plain amount.
        IdleNum worth = UIChestInfoCountExt.Worth(loot);
        if (worth.isZero)
            worth = loot.dropCount;
        view.Label!.Text = worth > IdleNum.zero ? "+" + worth : "";
        view.IconInfo!.Initialize(game, gameView, loot);
        CanvasGroup group = view.GetComponent<CanvasGroup>()!;
        // The previous fade ended at 0.
        group.Alpha = 1;
        view.Transform.Position = worldPosition;
        Tween.Move(view.Transform, view.Transform.LocalPosition + new Vector3(0, view.rise, 0), view.sec, Ease.OutCubic);
        Tween.Fade(group, 0, view.sec, Ease.InCubic, view.Release);
    }
}
