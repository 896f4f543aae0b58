using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Above the head of the season's guest: how long something takes, or that it is ready.</summary>
public class BattlePassUnitHud : Component
{
    public GameObject? timerPanel, readyPanel;
    public Label? timerText;
}
