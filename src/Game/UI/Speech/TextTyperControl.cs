using Lantern;

namespace Tolvane.UI;

/// <summary>Types a label's designed text when it first appears.</summary>
public class TextTyperControl : Component
{
    public Label? text;
    public Typewriter? textTyper;
    public float printDelay;

    public void UpdateText()
    {
        if (textTyper == null || text?.Text is not { Length: > 0 } written)
            return;
        textTyper.delay = printDelay;
        textTyper.Type(written);
    }

    protected override void FirstFrame() => UpdateText();
}
