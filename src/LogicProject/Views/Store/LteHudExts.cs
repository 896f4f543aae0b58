using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>Only events that have a garden of their own stand here.</summary>
public static class LteHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, LteHudButtons row)
    {
        Show(game, gameView, row);
        game.ModelEventLiveEventIdChanged.Subscribe(_ => Show(game, gameView, row));
    }

    private static void Show(BaseGame game, BaseGameView gameView, LteHudButtons row)
    {
        row.OnUnload();
        if (Races.IsKnown(game) && LiveEventDef.GetActive() is { } running && running.eventType.ToLTEGardenTemplateId() != null)
        {
            LteHudButton button = row.buttonPool!.Get<LteHudButton>()!;
            row.EventIdToButtons[running.id] = button;
            button.Initialize(game, gameView, running.id);
        }
        row.GameObject.SetActive(row.EventIdToButtons.Count > 0);
    }
}

public static class LteHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, LteHudButton button, string liveEventId)
    {
        button.anchorIcon!.AddOrGetChild<Image>()!.Sprite = Assets.Load<Sprite>("hud/race");
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(LiveEventDef.GetById(liveEventId)!.endAt - ServerTime.Unix));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, LteHudButton button)
    {
        if (EventGarden.IsOpen(game))
            EventGardenPanel.Open(game, gameView);
        else if (Greenhouse.IsOpen(game))
            Greenhouse.Enter();
    }
}
