using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>"+320" with a picture, rising from where it was earned.</summary>
public class FlyingLootLabelView : Component
{
    public Label? Label;
    public UIChestInfoIcon? IconInfo;

    /// <summary>How far it rises, in units of its parent, and how long it takes.</summary>
    public float rise = 190, sec = 1.4f;

    internal static void Show(GameObjectPool? pool, BaseGame game, LootChest loot, Vector3 from)
    {
        if (pool?.Get<FlyingLootLabelView>() is { } view)
            view.Play(pool, game, loot, from);
    }

    private void Play(GameObjectPool pool, BaseGame game, LootChest loot, Vector3 from)
    {
        Label!.Text = loot.dropCount > IdleNum.zero ? "+" + loot.dropCount : "";
        IconInfo!.Initialize(game, null, loot);
        CanvasGroup group = GetComponent<CanvasGroup>()!;
        group.Alpha = 1;
        Transform.Position = from;
        Tween.Move(Transform, Transform.LocalPosition + new Vector3(0, rise, 0), sec, Ease.OutCubic);
        Tween.Fade(group, 0, sec, Ease.InCubic, () => pool.Release(GameObject));
    }
}
