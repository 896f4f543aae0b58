using Lantern;

namespace Tolvane.UI;

/// <summary>Types out the text of a label, character by character, when it is first shown.</summary>
public class TextTyperControl : Component
{
    public Label? text;
    public Typewriter? textTyper;

    /// <summary>Seconds for each character; 0 shows the whole text at once.</summary>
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
