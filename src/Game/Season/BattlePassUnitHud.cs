using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A label above the season's guest: shows the time left, or that something is ready.</summary>
public class BattlePassUnitHud : Component
{
    public GameObject? timerPanel, readyPanel;
    public Label? timerText;
}
