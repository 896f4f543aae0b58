/*
 * Fills two panels about an event's garden from the race's definition and the garden's save.
 * EventGardenPanel is filled once, when it opens; after that only ShowTime runs, which updates the
 * time and closes the panel when the race or the way in is gone. EventPrizePanel gets its race and
 * prizes from the caller, because the event may no longer be the active one. Both draw the garden
 * through EventGardenStage.
 */
using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Explains an event's garden, and shows its prizes and the player's progress. In the main garden it has a button that leads to the event's
/// garden.
/// </summary>
public class EventGardenPanel : UIOverlay
{
    public Label? timeText, levelText;
    public UIObjectPool? goals, crew;
    public GameObject? crewText;
    public UIButton? goButton;
    public EventGardenStage? stage;

    private BaseGame? game;
    /// <summary>
    /// The race that the panel was filled for. ShowTime compares it with the active one, since
    /// prizes and cards aren't filled again when another race starts.
    /// </summary>
    private string? raceId;

    internal static void Open(BaseGame game, BaseGameView view) =>
        Panel.Open<EventGardenPanel>("race/garden", panel => panel.Initialize(game, view));

    public override void OnUpdateFourFPS() => ShowTime();

    private void Initialize(BaseGame game, BaseGameView view)
    {
        // Has to be set first, because IsThere and ShowTime read it.
        this.game = game;
        LiveEventDef? race = LiveEventDef.GetActive();
        raceId = race?.id;
        LTEGardenSaveGame? save = EventGarden.Save();
        (int TotalLvl, LootChest Prize)[] all = EventGoals.In(race);
        // Prizes are paid in list order, so the number paid also splits the list: with 2 paid,
        // cells 0 and 1 are done. Without a save it is 0.
        for (int i = 0; i < all.Length; i++)
            goals!.Get<EventGoalCell>()!.Initialize(game, view, all[i].TotalLvl, all[i].Prize, isDone: i < EventGoals.Reached(save));
        // Empty if the event's template is not an LTEGardenTemplate; the crew and its text are
        // then hidden.
        LTECardDef[] cards = EventCards.Defs(GardenTemplate.GetGardenTemplateById(race?.eventType.ToLTEGardenTemplateId()));
        foreach (LTECardDef card in cards)
            crew!.Get<EventCardCell>()!.Initialize(game, view, card.staffTemplateId, EventCards.Factor(save?.cardsManager, card));
        crew!.GameObject.SetActive(cards.Length > 0);
        crewText!.SetActive(cards.Length > 0);
        levelText!.Text = IsThere
            ? new StringParamLoc("EventGarden/Levels", EventGoals.TotalLvl(game))
            : CommonUtil.LString(EventGarden.IsBroughtBy(race) ? "EventGarden/Text" : "Greenhouse/Text");
        // Inside the event's garden the button only closes the panel, so its text there depends on
        // whether prizes are left to win.
        goButton!.GetComponentInChildren<TermLabel>()!.SetTerm(!IsThere ? "EventGarden/Go" : EventGoals.Reached(save) < all.Length
            ? "EventGarden/Stay"
            : "Word/Ok");
        stage!.Show(race);
        ShowTime();
    }

    private bool IsThere => game is LTEGardenGame or CoreGame;

    private void ShowTime()
    {
        // In the main garden the panel also closes when entry does: a tower can't be entered with
        // 60 seconds left. Inside, it stays until the race ends.
        if (LiveEventDef.GetActive() is { } race && race.id == raceId && (IsThere || EventGarden.IsAnyOpen(game!)))
            timeText!.Text = TimeLeft.Until(race.endAt);
        else
            RequestClose();
    }

    private void OnGoButtonClick()
    {
        RequestClose();
        if (IsThere)
            return;
        if (EventGarden.IsOpen(game!))
            EventGarden.Enter(game!);
        else
            Greenhouse.Enter();
    }
}

/// <summary>The picture of an event's garden, with waves if the event has boats.</summary>
public class EventGardenStage : Component
{
    public Image? house, ground;
    public AnimSimple? waves;
    public TermLabel? title;

    internal void Show(LiveEventDef? race)
    {
        // Without a race there is no row to read, so the picture stays as it was.
        if (race == null)
            return;
        RaceRow row = RaceRow.Of(race);
        house!.Sprite = new TolAssetSprite(row.Icon).GetSprite();
        ground!.Sprite = new TolAssetSprite(row.Ground).GetSprite();
        waves!.Enabled = row.Boat != "";
        title!.SetTerm(EventGarden.IsBroughtBy(race) ? "Garden/RacePirate" : "Greenhouse/Title");
    }
}

/// <summary>Panel with the prizes that the player has won in an event's garden. They are paid already.</summary>
public class EventPrizePanel : UIOverlay
{
    public Label? text;
    public UIObjectPool? goals;
    public EventGardenStage? stage;
    public TermLabel? takeText;

    internal static void Open(BaseGame game, BaseGameView view, LiveEventDef? race, string text,
        (int TotalLvl, LootChest Prize)[] won) => Panel.Open<EventPrizePanel>("race/won", panel =>
    {
        panel.stage!.Show(race);
        panel.text!.Text = text;
        // Show the list of prizes only if any were won; otherwise the panel only thanks the player.
        panel.goals!.GameObject.SetActive(won.Length > 0);
        panel.takeText!.SetTerm(won.Length > 0 ? "Race/Take" : "Word/Ok");
        foreach ((int totalLvl, LootChest prize) in won)
            panel.goals.Get<EventGoalCell>()!.Initialize(game, view, totalLvl, prize, isDone: true);
    });
}
