using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one prize of an event's garden, and the total level of all crops that the player needs to get it.</summary>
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
