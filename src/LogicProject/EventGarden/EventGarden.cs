using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// The separate garden that some races have and that the player enters from the main garden. It has its own save; prizes won in it are paid
/// at once.
/// </summary>
internal static class EventGarden
{
    /// <summary>Seconds at the end of a race in which its garden can't be entered any more.</summary>
    private const long LastWaySec = 60;

    private const string SaidGoodbye = "EventGardenGoodbye";

    /// <summary>The save of the event garden that the player visited last; its event may be over.</summary>
    private static LTEGardenSaveGame? Last =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.eventSave;

    internal static bool IsBroughtBy(LiveEventDef? race) =>
        GardenTemplate.GetGardenTemplateById(race?.eventType.ToLTEGardenTemplateId()) is LTEGardenTemplate;

    /// <summary>
    /// Whether this game is an event's garden, either a tower or the greenhouse. To keep races fair, most bonuses from the main garden have
    /// no effect in it. Exceptions are gold factors that were bought for all gardens, boosts that last for some minutes of play, and the
    /// race's clothes.
    /// </summary>
    internal static bool IsEventGarden(BaseGame game) => game is LTEGardenGame or CoreGame;

    internal static bool IsOpen(BaseGame game) =>
        Races.IsKnown(game) && LiveEventDef.GetActive() is { } race && race.endAt - ServerTime.Unix > LastWaySec && IsBroughtBy(race);

    /// <summary>Whether the player can enter the running race's own garden, which is either a tower or the greenhouse.</summary>
    internal static bool IsAnyOpen(BaseGame game) => IsOpen(game) || View.Greenhouse.IsOpen(game);

    /// <summary>Whether the event of this garden has ended.</summary>
    internal static bool IsOver(LTEGardenGame game) => LiveEventDef.GetActive()?.id != game.lteGardenSaveGame!.eventId;

    /// <summary>The save of the running event's garden; null before the first visit.</summary>
    internal static LTEGardenSaveGame? Save() => Last is { } save && save.eventId == LiveEventDef.GetActive()?.id ? save : null;

    /// <summary>
    /// Counts the player's actions in this garden for the race and the season. The controllers that otherwise do this run only in the main
    /// garden.
    /// </summary>
    internal static void CountDeeds(LTEGardenGame game) => game.ModelEventPlayerStatUpdated.Subscribe(game.CountDeed);

    private static void CountDeed(this LTEGardenGame game, ModelEventPlayerStatUpdatedData data)
    {
        RacePoints.OnPlayerStat(game, data.playerStat);
        Season.SeasonTasks.OnPlayerStat(game, data);
    }

    internal static void Enter(BaseGame game)
    {
        if (!IsOpen(game) || TolSceneManager.instance is not { isLoading: false } scenes)
            return;
        scenes.LoadingStart(AI.GardenGameAI.EVENT_LOCK);
        scenes.SetTolScene(TolScene.LTEMain, allowSceneActivation: true);
    }

    /// <summary>
    /// Once the event is over and the main garden is on the screen, opens a panel that thanks the player and lists the prizes that the
    /// player has won in the event's garden.
    /// </summary>
    internal static void SayGoodbye(GardenLogicContext home)
    {
        if (home.View == null || !View.Panel.IsFreeToOpen || Last is not { } garden || garden.eventId == LiveEventDef.GetActive()?.id
            || garden.persistVarsManager.GetVar(SaidGoodbye, false))
            return;
        garden.persistVarsManager.SetVar(SaidGoodbye, true);
        LiveEventDef? race = LiveEventDef.GetById(garden.eventId);
        View.EventPrizePanel.Open(home.Game, home.View, race,
            CommonUtil.LString(IsBroughtBy(race) ? "EventGarden/Over" : "Greenhouse/Over"), EventGoals.Won(garden));
    }

    /// <summary>
    /// Takes the rewards that would be lost with the event's garden: those of a completed quest, and Mama Bear's present.
    /// </summary>
    internal static LootChest[] TakeOwed(GardenGame home) => Last is { } garden && garden.eventId != LiveEventDef.GetActive()?.id
        ? [.. AI.QuestAISubControllerExt.TakeDone(home, garden.questManager), .. AI.MamaBearAISubControllerExt.TakeOwed(garden)] : [];

    internal static void Leave() => TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);
}
