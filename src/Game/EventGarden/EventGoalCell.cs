using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one prize of the event, and the number of levels needed for it.</summary>
public class EventGoalCell : Component
{
    public UIChestInfo? prize;
    public Label? levelText;
    public GameObject? done;

    public void Initialize(BaseGame game, BaseGameView view, int totalLvl, LootChest chest, bool isDone)
    {
        prize!.Initialize(game, view, chest);
        levelText!.Text = new StringParamLoc("Word/Lv", totalLvl);
        done!.SetActive(isDone);
    }
}
