/*
 * Holds the parts and the running state of a speech bubble, while Show, SetIcon and
 * SetIsInteractable pass their arguments to the hook. Unload returns the state to its initial
 * values, so the dialog can start over.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>A speech bubble with its speaker. The rules choose the text and how it appears.</summary>
public class UISpeechDialog : Component, IUnloadable
{
    public enum Position { Left = 0, Right = 1 }

    public UIWidget? widget;
    [Calls("MoveToNext")] public UIButton? nextButton;
    public UIAnchor? anchorIcon;
    public Label? dialogText;
    public GameObject? readyToNextIcon;

    [RuntimeOnly] public bool IsDisplayed;
    [RuntimeOnly] public Routine? DisplayCoroutine;
    [RuntimeOnly] public StringParamLoc[] MessageQueue = [];
    /// <summary>
    /// Index into MessageQueue; -1 while no message is current.
    /// </summary>
    [RuntimeOnly] public int CurMessageIndex = -1;

    public virtual void Unload()
    {
        anchorIcon?.Unload();
        IsDisplayed = false;
        // Stopped before the queue is emptied, so that the routine can't go on with an index that
        // no longer fits.
        DisplayCoroutine?.Stop();
        DisplayCoroutine = null;
        (MessageQueue, CurMessageIndex) = ([], -1);
        dialogText?.Text = "";
    }

    public virtual void Show(StringParamLoc[] messages) => this.Hook().Call(this, messages);

    public virtual void SetIcon(Action<UIAnchor> setIcon) => this.Hook().Call(this, setIcon);

    public virtual void SetIsInteractable(bool isInteractable)
    {
        this.Hook().Call(this, isInteractable);
        // Runs after the hook, so this button state overrides one set there.
        nextButton?.buttonState = isInteractable ? ButtonState.Normal : ButtonState.Disabled;
    }
}
