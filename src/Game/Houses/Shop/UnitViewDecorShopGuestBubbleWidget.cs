using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The speech bubble of the guest who sells furniture: shows how long today's offers last.</summary>
public class UnitViewDecorShopGuestBubbleWidget : Component
{
    public UITimer? resetTimer;

    [RuntimeOnly] public long lastSecondsShown = -1;
}
