/*
 * Shows a chest's content on a pooled label that rises and fades, then goes back to its pool.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>"+3" with a picture, for things without a counter.</summary>
public class FlyingLootLabel : Component
{
    private const float Rise = 190, Sec = 1.4f;

    public UIChestInfo? chestInfo;

    internal void Play(UIObjectPool pool, BaseGame game, LootChest chest, Vector3 from)
    {
        chestInfo!.Initialize(game, null, chest);
        CanvasGroup group = GetComponent<CanvasGroup>()!;
        // The last fade left a reused label at alpha 0.
        group.Alpha = 1;
        // Must come before the move, whose target is reckoned from the resulting local position.
        Transform.Position = from;
        Tween.Move(Transform, Transform.LocalPosition + new Vector3(0, Rise, 0), Sec, Ease.OutCubic);
        Tween.Fade(group, 0, Sec, Ease.InCubic, () => pool.Release(GameObject));
    }
}
