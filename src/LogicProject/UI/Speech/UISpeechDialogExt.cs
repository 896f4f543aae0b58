/*
 * Hands showing, hiding and moving on to SpeechFlow, places the speaker's icon, and lets a
 * coroutine wait for the end of the talk.
 */
using System.Collections;
using Lantern;

namespace Tolvane.UI;

public static class UISpeechDialogExt
{
    public static void Show(UISpeechDialog dialog, StringParamLoc[] messages) => SpeechFlow.Begin(dialog, messages);

    public static void Hide(this UISpeechDialog dialog) => SpeechFlow.Hide(dialog);

    public static void MoveToNext(this UISpeechDialog dialog) => SpeechFlow.Next(dialog);

    public static void SetIcon(UISpeechDialog dialog, Action<UIAnchor> setIcon)
    {
        if (dialog.anchorIcon != null)
            setIcon(dialog.anchorIcon);
    }

    /// <summary>Puts the speaker's figure at the left or right end of the speech bubble, facing its middle.</summary>
    public static void SetIconPosition(this UISpeechDialog dialog, UISpeechDialog.Position position)
    {
        if (dialog.anchorIcon?.Transform is not RectTransform icon)
            return;
        // Left gives side 0 and inwards 1, right gives 1 and -1.
        float side = position == UISpeechDialog.Position.Left ? 0 : 1, inwards = side == 0 ? 1 : -1;
        icon.AnchorMin = icon.AnchorMin with { X = side };
        icon.AnchorMax = icon.AnchorMax with { X = side };
        // Abs drops the old sign, so the icon can change sides repeatedly: an offset of -40
        // becomes 40 on the left.
        icon.AnchoredPosition = icon.AnchoredPosition with { X = inwards * MathF.Abs(icon.AnchoredPosition.X) };
        icon.LocalScale = icon.LocalScale with { X = inwards };
    }

    public static IEnumerator WaitUntilHidden(this UISpeechDialog dialog)
    {
        // IsAlive is asked first, so a destroyed dialog ends the wait.
        while (dialog.IsAlive() && dialog.IsDisplayed)
            yield return null;
    }
}
