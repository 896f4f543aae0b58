/*
 * Floats a text and an icon upwards in the world while they fade, using an object from a pool.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A gain that rises from its place and fades.</summary>
public class GainText : Component
{
    private const float Rise = 0.55f, Sec = 1.1f;

    public Label? label;
    public Image? coin;

    /// <summary>Shows a gain at a point of the world.</summary>
    internal static void Show(GameObjectPool? pool, string text, string icon, Vector2 at)
    {
        // Without a pool or a free object, the gain is simply not shown.
        if (pool?.Get<GainText>() is { } gain)
            gain.Play(pool, text, icon, at);
    }

    private void Play(GameObjectPool pool, string text, string icon, Vector2 at)
    {
        label!.Text = text;
        coin!.Sprite = Assets.Load<Sprite>(icon);
        CanvasGroup group = GetComponent<CanvasGroup>()!;
        // The last fade left a reused object at alpha 0.
        group.Alpha = 1;
        Transform.Position = new Vector3(at, 0);
        Tween.Move(Transform, new Vector3(at.X, at.Y + Rise, 0), Sec, Ease.OutCubic);
        // The object goes back only when it can't be seen any more.
        Tween.Fade(group, 0, Sec, Ease.InCubic, () => pool.Release(GameObject));
    }
}
