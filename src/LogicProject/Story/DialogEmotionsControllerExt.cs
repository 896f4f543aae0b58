/*
 * Activates the emotion views that match the given emotion, hides the others, and lets the
 * matching ones grow into place.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class DialogEmotionsControllerExt
{
    public static void Play(this DialogEmotionsController controller, DialogEmotions emotion)
    {
        foreach (DialogEmotionView view in controller.emotions)
        {
            view.GameObject.SetActive(view.emotion == emotion);
            if (view.emotion != emotion)
                continue;
            // Starting at zero keeps the view invisible during the delay of 0.15 seconds.
            view.Transform.LocalScale = default;
            Tween.Scale(view.Transform, 1, 0.4f, delay: 0.15f);
        }
    }
}
