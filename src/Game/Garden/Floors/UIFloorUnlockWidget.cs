/*
 * Passes the setup of a locked floor's panel and the click that unlocks it to hooks, together with
 * the floor's id.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIFloorUnlockWidget : FloorWidget
{
    public UIButton? unlockButton;
    public Label? nameText, timeText;
    public Image? progress;

    protected override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this, FloorId);

    private void OnUnlockButtonClick()
    {
        // Game is null before Initialize and after OnUnload; a click then does nothing.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, FloorId);
    }
}

/// <summary>Shows one bonus of a floor: its icon and its value.</summary>
public class UIFloorBonus : Component
{
    public Image? icon;
    public Label? text;
}
