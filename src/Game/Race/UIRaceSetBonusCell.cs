using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One advantage, and whether the clothes for it are worn.</summary>
public class UIRaceSetBonusCell : EnhancedGridCell
{
    public GameObject? lockIcon, unlockIcon, activePanel;
    /// <summary>How many pieces of the race's clothes it takes.</summary>
    public Label? piecesText;
    public Label? descText;
    public Image? bgImage;
    public Color activeTextColor = Color.White, inactiveTextColor = Color.White, activeColor = Color.White, inactiveColor = Color.White;
}
