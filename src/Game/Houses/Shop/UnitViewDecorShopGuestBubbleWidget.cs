using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The furniture seller's bubble: how long today's pieces stay.</summary>
public class UnitViewDecorShopGuestBubbleWidget : Component
{
    public UITimer? resetTimer;

    [RuntimeOnly] public long lastSecondsShown = -1;
}
