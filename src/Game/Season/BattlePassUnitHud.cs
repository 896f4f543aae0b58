using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A label above the season's guest: shows how long the guest is still busy, or that the player can tap the guest.</summary>
public class BattlePassUnitHud : Component
{
    public GameObject? timerPanel, readyPanel;
    public Label? timerText;
}
