using Lantern;

namespace Tolvane.UI;

/// <summary>Lets the text that a label was drawn with type itself when it is first seen.</summary>
public class TextTyperControl : Component
{
    public Label? text;
    public Typewriter? textTyper;

    /// <summary>Seconds for a character; with 0 all of them are there at once.</summary>
    public float printDelay;

    public void UpdateText()
    {
        if (textTyper == null || string.IsNullOrEmpty(text?.Text))
            return;
        textTyper.delay = printDelay;
        textTyper.Type(text.Text);
    }

    protected override void FirstFrame() => UpdateText();
}
