namespace Lantern;

/// <summary>Shows the text of the label on the same object letter by letter, with a pause after each sentence.</summary>
public sealed class Typewriter : Component
{
    /// <summary>Seconds for each letter.</summary>
    public float delay = 0.03f;

    public readonly Signal<char> onCharacterPrinted = new();

    public readonly Signal onCompleted = new();

    private Label? label;
    private float wait;

    public bool IsTyping { get; private set; }

    private Label Label => label ??= GetComponent<Label>()!;

    public void Type(string text)
    {
        Label.Text = text;
        Label.VisibleCharacters = 0;
        (IsTyping, wait) = (true, 0);
        if (delay <= 0)
            Skip();
    }

    /// <summary>Shows the rest of the text immediately.</summary>
    public void Skip()
    {
        if (!IsTyping)
            return;
        IsTyping = false;
        Label.VisibleCharacters = int.MaxValue;
        onCompleted.Invoke();
    }

    protected internal override void EachFrame()
    {
        if (!IsTyping)
            return;
        // A long frame prints several letters.
        for (wait -= Clock.UnscaledDelta; wait <= 0 && IsTyping;)
        {
            if (Label.VisibleCharacters >= Label.CharacterCount)
            {
                Skip();
                return;
            }
            char printed = Label.CharacterAt(Label.VisibleCharacters++);
            wait += delay * BreathAfter(printed);
            onCharacterPrinted.Invoke(printed);
        }
    }

    protected internal override void Deactivated() => Skip();

    private static int BreathAfter(char printed) => printed switch
    {
        '.' or '!' or '?' or '…' or '。' or '！' or '？' => 9,
        ',' or ';' or ':' or '、' or '，' => 5,
        _ => 1,
    };
}
