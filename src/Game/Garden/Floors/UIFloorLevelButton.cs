using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The green button on a floor's beam: its level, and what the next one costs. Held, it buys on. A crop that is grown has a rosette there.
/// </summary>
public class UIFloorLevelButton : Component, IUnloadable
{
    [Calls("OnButtonPress", "onPress"), Calls("OnButtonClick", "onPressTick")] public UIButtonLongPress? holdButton;
    public Label? levelText, costText;
    public Image? progress;
    public GameObject? grownPanel;

    /// <summary>For the rules: nothing runs it by itself.</summary>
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
