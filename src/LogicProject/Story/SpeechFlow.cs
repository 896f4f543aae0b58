using System.Collections;
using Lantern;
using Tolvane.Audio;

namespace Tolvane.UI;

/// <summary>
/// Shows messages in a speech bubble, typed letter by letter. The first tap completes a message, the next one shows the following message.
/// After the last one, the bubble disappears.
/// </summary>
internal static class SpeechFlow
{
    /// <summary>Seconds during which input is ignored after the last message, because many players tap once too often.</summary>
    private const double RestSec = 1;

    internal static void Begin(UISpeechDialog dialog, StringParamLoc[] messages)
    {
        (dialog.MessageQueue, dialog.CurMessageIndex, dialog.IsDisplayed) = (messages, -1, true);
        dialog.widget!.Display();
        Pointer.HoldBack(0);
        dialog.Transform.LocalScale = new System.Numerics.Vector3(0.9f);
        Tween.Scale(dialog.Transform, 1, 0.28f);
        if (TypewriterOf(dialog) is { } typewriter)
        {
            typewriter.onCharacterPrinted.RemoveListener(VocalisePlayer.OnCharacterPrinted);
            typewriter.onCharacterPrinted.AddListener(VocalisePlayer.OnCharacterPrinted);
        }
        Next(dialog);
    }

    internal static void Next(UISpeechDialog dialog)
    {
        if (!dialog.IsDisplayed)
            return;
        if (TypewriterOf(dialog) is { IsTyping: true } typing)
        {
            typing.Skip();
            return;
        }
        if (++dialog.CurMessageIndex >= dialog.MessageQueue.Length)
        {
            dialog.Hide();
            Pointer.HoldBack(RestSec);
            return;
        }
        dialog.DisplayCoroutine?.Stop();
        dialog.DisplayCoroutine = dialog.StartRoutine(Say(dialog, dialog.MessageQueue[dialog.CurMessageIndex]));
    }

    internal static void Hide(UISpeechDialog dialog)
    {
        if (!dialog.IsDisplayed)
            return;
        dialog.IsDisplayed = false;
        dialog.DisplayCoroutine?.Stop();
        TypewriterOf(dialog)?.Skip();
        VocalisePlayer.Stop();
        dialog.widget!.Hide();
    }

    private static Typewriter? TypewriterOf(UISpeechDialog dialog) =>
        dialog is Merrowdale.View.UIStorySpeechDialog story ? story.textTyper : dialog.dialogText!.GetComponent<Typewriter>();

    private static IEnumerator Say(UISpeechDialog dialog, string text)
    {
        dialog.readyToNextIcon?.SetActive(false);
        if (TypewriterOf(dialog) is { } typewriter)
        {
            typewriter.Type(text);
            while (typewriter.IsTyping)
                yield return null;
        }
        else
        {
            dialog.dialogText!.Text = text;
        }
        dialog.readyToNextIcon?.SetActive(true);
    }
}
