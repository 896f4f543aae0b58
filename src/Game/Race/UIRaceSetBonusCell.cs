using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one bonus, and whether the player wears enough of the race's outfits for it.</summary>
public class UIRaceSetBonusCell : EnhancedGridCell
{
    public GameObject? lockIcon, unlockIcon, activePanel;
    /// <summary>Label with the number of pieces of the race's outfits that the bonus needs.</summary>
    public Label? piecesText;
    public Label? descText;
    public Image? bgImage;
    public Color activeTextColor = Color.White, inactiveTextColor = Color.White, activeColor = Color.White, inactiveColor = Color.White;
}
