namespace Lantern;

/// <summary>A line that the player writes. A click begins, Enter or a click elsewhere ends.</summary>
public sealed class TextField : Component, IPointerClick
{
    private static TextField? writing;

    public Label? label, placeholder;

    /// <summary>Stands behind the last letter and blinks.</summary>
    public Graphic? caret;

    public int maxLength = 32;

    public readonly Signal<string> onValueChanged = new(), onEndEdit = new();

    [Configured] private string text = "";

    static TextField() => Pointer.Pressed += static e =>
    {
        if (writing != null && e.Over?.GetComponentInParent<TextField>() != writing)
            writing.End();
    };

    public bool IsWriting => writing == this;

    public string Text
    {
        get => text;
        set
        {
            string wanted = value.Length > maxLength ? value[..maxLength] : value;
            if (wanted == text)
                return;
            text = wanted;
            Show();
            onValueChanged.Invoke(text);
        }
    }

    public void OnPointerClick(PointerEvent e) => Begin();

    public void Begin()
    {
        if (IsWriting)
            return;
        writing?.End();
        writing = this;
        GameHost.Current?.Window.SetTextInput(true);
        Show();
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
        // What players write is never read as tags.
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
            if (e.Kind == InputKind.Text && e.Text != null)
                Text += e.Text;
            else if (e is { Kind: InputKind.Key, Key: Key.Backspace } && text.Length > 0)
                Text = text[..^(text.Length > 1 && char.IsLowSurrogate(text[^1]) ? 2 : 1)];
            else if (e is { Kind: InputKind.Key, Key: Key.Enter })
                End();
        }
        caret?.Enabled = IsWriting && Clock.UnscaledTime % 1 < 0.6;
    }

    private void Show()
    {
        placeholder?.Enabled = text == "" && !IsWriting;
        caret?.Enabled = IsWriting;
        if (label == null)
            return;
        label.Text = text;
        if (caret != null)
            caret.Rect.AnchoredPosition = caret.Rect.AnchoredPosition with { X = label.PreferredSize().X / 2 + 6 };
    }
}
