using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Explains in three pictures where hearts come from.</summary>
public class HowToPlayView : UIOverlay
{
    public Label? howToPlay1Text, howToPlay2Text, howToPlay3Text;
}
