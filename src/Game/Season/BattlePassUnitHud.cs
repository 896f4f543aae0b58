using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shown above the season's guest: the time left, or that something is ready.</summary>
public class BattlePassUnitHud : Component
{
    public GameObject? timerPanel, readyPanel;
    public Label? timerText;
}
