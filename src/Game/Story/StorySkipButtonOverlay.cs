using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets the player leave a story early.</summary>
public class StorySkipButtonOverlay : UIOverlay
{
    public UIButton? Button;
}
