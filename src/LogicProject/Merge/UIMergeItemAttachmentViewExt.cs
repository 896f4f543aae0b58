/*
 * Animates the attachments of board items as they appear and go. Each view names its animations in
 * tweenOnInit and tweenOnDestroy, Move turns such a value into a tween, and view.tween holds the
 * latest one so that a request to destroy can stop it first.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemAttachmentViewExt
{
    private const float Sec = 0.25f, LongSec = 0.6f, Shake = 7;

    public static void OnInitialize(UIMergeItemAttachmentView view, UIMergeBoardItemView item, bool isGameStart)
    {
        if (!isGameStart)
            view.tween = Move(view, view.tweenOnInit, null);
    }

    public static void DestroyRequest(this UIMergeItemAttachmentView view, bool isItemDestroying)
    {
        view.tween?.Stop();
        // A null tween means that nothing will be played, either because the whole item is going
        // or because Move has no animation for the value. The object is then destroyed at once
        // below.
        view.tween = isItemDestroying ? null : Move(view, view.tweenOnDestroy, () => GameObject.Destroy(view.GameObject));
        if (view.tween == null)
            GameObject.Destroy(view.GameObject);
    }

    private static Tween? Move(UIMergeItemAttachmentView view, UIMergeItemAttachmentView.Tweens how, Action? done)
    {
        var rect = (RectTransform)view.Transform;
        // The shake is an offset from this position, with three swings that shrink to nothing. At
        // t = 0.25 the sine is -1, so the offset is -7 * 0.75 = -5.25; at t = 1 the view is home
        // again.
        Vector2 home = rect.AnchoredPosition;
        return how switch
        {
            UIMergeItemAttachmentView.Tweens.ScaleBounceLong => Tween.Punch(rect, 0.3f, LongSec),
            UIMergeItemAttachmentView.Tweens.PositionShakeFast =>
                Tween.Run(view, Sec, Ease.Linear,
                    t => rect.AnchoredPosition = home + new Vector2(MathF.Sin(t * MathF.Tau * 3) * Shake * (1 - t), 0), done),
            UIMergeItemAttachmentView.Tweens.ScaleDownFast => Tween.Scale(rect, 0, Sec, Ease.InBack, done),
            UIMergeItemAttachmentView.Tweens.ScaleUpFadeOut => FadeOut(view, rect, done),
            _ => null,
        };
    }

    /// <summary>Enlarges and fades the view, like a bursting soap bubble.</summary>
    private static Tween FadeOut(UIMergeItemAttachmentView view, RectTransform rect, Action? done)
    {
        // Lasts as long as the fade, so done, which only the fade receives, runs when both have
        // ended.
        Tween.Scale(rect, 1.5f, Sec);
        return Tween.Fade(view.GetComponent<CanvasGroup>() ?? view.GameObject.AddComponent<CanvasGroup>(), 0, Sec, done: done);
    }
}
