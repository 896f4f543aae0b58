using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets the player skip the rest of a story.</summary>
public class StorySkipButtonOverlay : UIOverlay
{
    public UIButton? Button;
}
