using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog that asks whether the player's data may be sold.</summary>
public class CCPADialog : GamePanel<GardenGame, GardenGameView>
{
    [Calls("OnToggleValueChanged", "onValueChanged")] public UIToggle? optInOutToggle;
    public UIButton? confirmButton;

    public void Initialize(GardenGame? game, GardenGameView? gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }
}
