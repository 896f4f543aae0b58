using Lantern;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

/// <summary>HUD button that shows the progress to the next prize.</summary>
public class EventGoalsHudButton : HeadsUpDisplayButton
{
    public Image? progress;

    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        (int TotalLvl, LootChest Prize)[] goals = EventGoals.In(LiveEventDef.GetActive());
        int reached = EventGoals.Reached(EventGarden.Save());
        progress!.FillAmount = reached < goals.Length ? (float)EventGoals.TotalLvl(game) / goals[reached].TotalLvl : 1;
    }

    public void OnButtonClick() => EventGardenPanel.Open(Game!, GameView!);
}

/// <summary>HUD button that shows how long the event of this garden still lasts.</summary>
public class EventTimeHudButton : HeadsUpDisplayButton
{
    public Label? timeText;

    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        if (LiveEventDef.GetActive() is { } race)
            timeText!.Text = TimeLeft.Until(race.endAt);
    }

    public void OnButtonClick() => EventGardenPanel.Open(Game!, GameView!);
}

/// <summary>HUD button that leads from an event's garden back to the main garden.</summary>
public class LeaveEventGardenHudButton : HeadsUpDisplayButton
{
    public void OnButtonClick() => EventGarden.Leave();
}
