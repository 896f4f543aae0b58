using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What an event's garden is about, what there is to win and how far one is. At home it has the way there.</summary>
public class EventGardenPanel : UIOverlay
{
    public Label? timeText, levelText;
    public UIObjectPool? goals, crew;
    public UIButton? goButton;

    private BaseGame? game;

    internal static void Open(BaseGame game, BaseGameView view) => Panel.Open<EventGardenPanel>("race/garden", panel => panel.Initialize(game, view));

    public override void OnUpdateFourFPS() => ShowTime();

    private void Initialize(BaseGame game, BaseGameView view)
    {
        this.game = game;
        var here = game as LTEGardenGame;
        LTEGardenSaveGame? save = here?.lteGardenSaveGame ?? EventGarden.Save();
        int reached = EventGoals.Reached(save);
        for (int i = 0; i < EventGoals.All.Length; i++)
            goals!.Get<EventGoalCell>()!.Initialize(game, view, EventGoals.All[i].TotalLvl, EventGoals.All[i].Prize, isDone: i < reached);
        foreach (LTECardDef card in EventCards.Defs(GardenTemplate.GetGardenTemplateById(LiveEventDef.GetActive()?.eventType.ToLTEGardenTemplateId())))
            crew!.Get<EventCardCell>()!.Initialize(game, view, card.staffTemplateId, EventCards.Factor(save?.cardsManager, card));
        levelText!.Text = here == null ? CommonUtil.LString("EventGarden/Text") : new StringParamLoc("EventGarden/Levels", GardenProgress.TotalCropLvl(here));
        goButton!.GetComponentInChildren<TermLabel>()!.SetTerm(here == null ? "EventGarden/Go" : "EventGarden/Stay");
        ShowTime();
    }

    private void ShowTime()
    {
        if (LiveEventDef.GetActive() is { } race && (game is LTEGardenGame || EventGarden.IsOpen(game!)))
            timeText!.Text = TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(race.endAt - ServerTime.Unix), TimeUtil.TimeSpanFormat.Mixed);
        else
            RequestClose();
    }

    private void OnGoButtonClick()
    {
        RequestClose();
        if (game is not LTEGardenGame)
            EventGarden.Enter(game!);
    }
}

/// <summary>One prize and the levels that it takes.</summary>
public class EventGoalCell : Component
{
    public UIChestInfo? prize;
    public Label? levelText;
    public GameObject? done;

    internal void Initialize(BaseGame game, BaseGameView view, int totalLvl, LootChest chest, bool isDone)
    {
        prize!.Initialize(game, view, chest);
        levelText!.Text = new StringParamLoc("Word/Lv", totalLvl);
        done!.SetActive(isDone);
    }
}

/// <summary>A hand, and what the harvest is multiplied by. Who isn't aboard yet is only hinted at.</summary>
public class EventCardCell : Component
{
    private const float Ashore = 0.4f;

    public UIUnitInfo? unit;
    public CanvasGroup? figure;
    public GameObject? factorPanel;
    public Label? factorText;

    internal void Initialize(BaseGame game, BaseGameView view, string staffTemplateId, IdleNum factor)
    {
        unit!.Initialize(game, view, staffTemplateId);
        bool isAboard = factor > IdleNum.one;
        figure!.Alpha = isAboard ? 1 : Ashore;
        factorPanel!.SetActive(isAboard);
        factorText!.Text = new StringParamLoc("Common/Count", factor);
    }
}

/// <summary>What has been won. It belongs to the player already; this is the moment to enjoy it.</summary>
public class EventPrizePanel : UIOverlay
{
    public Label? text;
    public UIObjectPool? goals;

    internal static void Open(BaseGame game, BaseGameView view, string text, (int TotalLvl, LootChest Prize)[] won) => Panel.Open<EventPrizePanel>("race/won", panel =>
    {
        panel.text!.Text = text;
        foreach ((int totalLvl, LootChest prize) in won)
            panel.goals!.Get<EventGoalCell>()!.Initialize(game, view, totalLvl, prize, isDone: true);
    });
}
