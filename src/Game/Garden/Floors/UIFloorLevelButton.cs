using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The green button on a floor's beam, with the floor's level and the price of the next one. It keeps buying while it is held. At the
/// highest level a rosette replaces the price.
/// </summary>
public class UIFloorLevelButton : Component, IUnloadable
{
    [Calls("OnButtonPress", "onPress"), Calls("OnButtonClick", "onPressTick")] public UIButtonLongPress? holdButton;
    public Label? levelText, costText;
    public Image? progress;
    public GameObject? grownPanel;

    /// <summary>Callback for a click on the button. Not used by the shipped logic module.</summary>
    public Action? onClick { get; set; }

    public FloorView? FloorView { get; private set; }

    public UIButton? button => holdButton?.button;

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView)
    {
        FloorView = floorView;
        this.Hook().Call(game, gameView, floorView, this);
    }

    public void Unload() => (FloorView, onClick) = (null, null);
}
