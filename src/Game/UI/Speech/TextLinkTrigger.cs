using Lantern;

namespace Tolvane.UI;

/// <summary>Raises an event when the player taps a link in a text.</summary>
public class TextLinkTrigger : Component, IPointerClick
{
    public Label? text;

    public readonly Signal<string> onLinkClicked = new();

    public void OnPointerClick(PointerEvent e)
    {
        if (text != null && e.Camera is { } camera && text.LinkAt(camera.ScreenToWorld(e.Position)) is { } link)
            onLinkClicked.Invoke(link);
    }
}
