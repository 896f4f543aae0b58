/*
 * Keeps the house type that the button stands for, while its look and the effect of a click are
 * left to the rules. Initialize must come before a click is meaningful.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button for a house or a room in the lists to choose from.</summary>
public class UIHouseRoomSelectButton : EnhancedGridButtonCell
{
    public bool isHouse;
    public Label? roomText;
    public Color unlockedTextColor = Color.White, lockedTextColor = Color.White;
    public GameObject? selectedBg, lockedBg;
    public UIAnchor? anchorNew;
    public Action<int>? onSelected;

    public HouseType HouseType { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseType houseType, bool isSelected)
    {
        HouseType = houseType;
        this.Hook().Call(game, gameView, this, houseType, isSelected);
    }

    public override void OnButtonClick()
    {
        // The base handles the click first. The rule then gets only the button, from which it can
        // read HouseType and onSelected.
        base.OnButtonClick();
        this.Hook().Call(this);
    }

    public override void OnUnload()
    {
        anchorNew?.Unload();
        (HouseType, onSelected) = (HouseType.Request, null);
        base.OnUnload();
    }
}
