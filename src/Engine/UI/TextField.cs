using System.Text;

namespace Lantern;

/// <summary>
/// A line of text that the player edits with the usual keys. A click starts editing and sets the caret, a double click selects all. Enter
/// raises <see cref="onSubmit"/> and doesn't end the editing, so that a text can be refused; a click elsewhere ends it.
/// </summary>
public sealed class TextField : Component, IPointerClick
{
    private const float CaretWidth = 5;

    private static TextField? writing;

    public Label? label, placeholder;

    /// <summary>The blinking caret. When the whole text is selected, the caret is stretched over it as the highlight.</summary>
    public Graphic? caret;

    public int maxLength = 32;

    /// <summary>Raised when characters were left out because the font lacks them.</summary>
    public static event Action? SignsLeftOut;

    public readonly Signal<string> onValueChanged = new(), onEndEdit = new();

    /// <summary>Raised when Enter is pressed.</summary>
    public readonly Signal onSubmit = new();

    [Configured] private string text = "";

    private int caretAt;

    /// <summary>
    /// The index at which the text of an IME composition begins, such as an unfinished Korean syllable; it ends at the caret.
    /// </summary>
    private int draftAt;

    private bool isAllChosen;

    static TextField() => Pointer.Pressed += static e =>
    {
        if (writing != null && e.Over?.GetComponentInParent<TextField>() != writing)
            writing.End();
    };

    /// <summary>Whether the player is typing into any text field, which then gets all keys.</summary>
    public static bool IsAnyWriting => writing != null;

    public bool IsWriting => writing == this;

    public string Text
    {
        get => text;
        set
        {
            string wanted = Writable(value, maxLength);
            if (wanted == text)
                return;
            text = wanted;
            MoveTo(text.Length);
            onValueChanged.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent e)
    {
        Begin();
        if (draftAt < caretAt)
            GameHost.Current?.Window.SetTextInput(true);
        if (e.ClickCount > 1)
            ChooseAll();
        else if (label != null)
            MoveTo(LetterAt(label.Transform.InverseTransformPoint(e.WorldPosition).X));
    }

    public void Begin()
    {
        if (IsWriting)
            return;
        writing?.End();
        writing = this;
        // Show the caret first: an on-screen keyboard opens beside it.
        MoveTo(text.Length);
        GameHost.Current?.Window.SetTextInput(true);
    }

    public void End()
    {
        if (!IsWriting)
            return;
        writing = null;
        GameHost.Current?.Window.SetTextInput(false);
        Show();
        onEndEdit.Invoke(text);
    }

    protected internal override void Activated()
    {
        // Text typed by players is never parsed for tags.
        label?.RichText = false;
        Show();
    }

    protected internal override void Deactivated() => End();

    protected internal override void EachFrame()
    {
        if (!IsWriting)
            return;
        foreach (InputEvent e in InputState.Events)
        {
            if (e is { Kind: InputKind.Text, Text: { } letters })
                Replace(draftAt, caretAt, letters);
            else if (e is { Kind: InputKind.Draft, Text: { } draft })
                ReplaceDraft(draft);
            else if (e.Kind == InputKind.Key)
                Press(e.Key);
        }
        caret?.Enabled = IsWriting && (isAllChosen || Clock.UnscaledTime % 1 < 0.6);
    }

    private void Press(Key key)
    {
        switch (key)
        {
            case Key.Backspace: Replace(Before(caretAt), caretAt, ""); break;
            case Key.Delete: Replace(caretAt, After(caretAt), ""); break;
            case Key.Left: MoveTo(isAllChosen ? 0 : Before(caretAt)); break;
            case Key.Right: MoveTo(isAllChosen ? text.Length : After(caretAt)); break;
            case Key.Home: MoveTo(0); break;
            case Key.End: MoveTo(text.Length); break;
            case Key.SelectAll: ChooseAll(); break;
            case Key.Copy or Key.Cut when isAllChosen:
                Clipboard.Text = text;
                if (key == Key.Cut)
                    Text = "";
                break;
            case Key.Paste: Replace(caretAt, caretAt, string.Concat(Clipboard.Text.Where(static c => !char.IsControl(c)))); break;
            case Key.Enter: onSubmit.Invoke(); break;
        }
    }

    /// <summary>
    /// Writes the text of an unfinished IME composition into the field, so that it is included if the player now clicks a button to submit.
    /// </summary>
    private void ReplaceDraft(string draft)
    {
        // Input methods also send an empty composition while no text is being composed. It must not delete the selected text.
        if (draft != "" || draftAt < caretAt)
            Replace(draftAt, caretAt, draft, isDraft: true);
    }

    /// <summary>Replaces the characters of a range, or the whole text if it is selected. Characters that don't fit are left out.</summary>
    private void Replace(int from, int to, string letters, bool isDraft = false)
    {
        if (isAllChosen)
            (from, to) = (0, text.Length);
        if (!isDraft && label != null && letters.EnumerateRunes().Any(letter => !label.CanWrite(letter)))
            SignsLeftOut?.Invoke();
        letters = Writable(letters, maxLength - text.Length + to - from);
        Text = string.Concat(text.AsSpan(0, from), letters, text.AsSpan(to));
        MoveTo(from + letters.Length);
        if (isDraft)
            draftAt = Math.Min(from, caretAt);
    }

    /// <summary>Removes the characters that the font lacks, and cuts off the end of the text if there is no room for it.</summary>
    private string Writable(string letters, int room)
    {
        var kept = new StringBuilder();
        foreach (Rune letter in letters.EnumerateRunes())
        {
            if (label?.CanWrite(letter) == false)
                continue;
            if (kept.Length + letter.Utf16SequenceLength > room)
                break;
            kept.Append(letter);
        }
        return kept.ToString();
    }

    /// <summary>Sets the caret. If a listener has shortened the text meanwhile, the caret is set to its end.</summary>
    private void MoveTo(int at)
    {
        at = Math.Min(at, text.Length);
        (draftAt, caretAt, isAllChosen) = (at, at, false);
        Show();
    }

    private void ChooseAll()
    {
        isAllChosen = text != "";
        Show();
    }

    /// <summary>Returns the index of the caret position that is nearest to x, which is in the label's own units.</summary>
    private int LetterAt(float x)
    {
        int at = 0;
        while (at < text.Length && x > (label!.XBefore(at) + label.XBefore(After(at))) / 2)
            at = After(at);
        return at;
    }

    // A character may consist of two UTF-16 units (surrogates).

    private int Before(int at) => Math.Max(0, at - (at > 1 && char.IsLowSurrogate(text[at - 1]) ? 2 : 1));

    private int After(int at) => Math.Min(text.Length, at + (at + 1 < text.Length && char.IsHighSurrogate(text[at]) ? 2 : 1));

    private void Show()
    {
        placeholder?.Enabled = text == "" && !IsWriting;
        caret?.Enabled = IsWriting;
        if (label == null)
            return;
        label.Text = text;
        if (caret == null)
            return;
        (float from, float to) = isAllChosen
            ? (label.XBefore(0), label.XBefore(text.Length))
            : (label.XBefore(caretAt), label.XBefore(caretAt));
        caret.Rect.AnchoredPosition = caret.Rect.AnchoredPosition with { X = (from + to) / 2 };
        caret.Rect.SizeDelta = caret.Rect.SizeDelta with { X = to - from + CaretWidth };
        caret.Color = caret.Color.WithAlpha(isAllChosen ? 0.3f : 1);
        if (IsWriting && GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
            GameHost.Current?.Window.ShowCaret(camera.WorldToScreen(caret.Transform.TransformPoint(new(caret.Rect.Rect.Min, 0))),
                camera.WorldToScreen(caret.Transform.TransformPoint(new(caret.Rect.Rect.Max, 0))));
    }
}
