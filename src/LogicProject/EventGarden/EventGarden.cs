using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// Some races bring a garden of their own, which the player visits from home. Each garden has its own save; prizes that are won there are
/// paid at once.
/// </summary>
internal static class EventGarden
{
    /// <summary>The garden can't be entered during the last 60 seconds of its race.</summary>
    private const long LastWaySec = 60;

    private const string SaidGoodbye = "EventGardenGoodbye";

    /// <summary>The save of the last event garden that the player has visited.</summary>
    private static LTEGardenSaveGame? Last =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.eventSave;

    internal static bool IsBroughtBy(LiveEventDef? race) =>
        GardenTemplate.GetGardenTemplateById(race?.eventType.ToLTEGardenTemplateId()) is LTEGardenTemplate;

    /// <summary>
    /// Whether this is an event's garden. To keep races fair, bonuses from home have no effect there. Exceptions are gold factors that were
    /// bought for all gardens, boosts for some minutes of play, and the race's clothes.
    /// </summary>
    internal static bool IsEventGarden(BaseGame game) => game is LTEGardenGame or CoreGame;

    internal static bool IsOpen(BaseGame game) =>
        Races.IsKnown(game) && LiveEventDef.GetActive() is { } race && race.endAt - ServerTime.Unix > LastWaySec && IsBroughtBy(race);

    /// <summary>Whether the running race has a garden to visit: it brings either a tower or the greenhouse.</summary>
    internal static bool IsAnyOpen(BaseGame game) => IsOpen(game) || View.Greenhouse.IsOpen(game);

    /// <summary>Whether the event of this garden has ended.</summary>
    internal static bool IsOver(LTEGardenGame game) => LiveEventDef.GetActive()?.id != game.lteGardenSaveGame!.eventId;

    /// <summary>The save of the running event's garden; null before the first visit.</summary>
    internal static LTEGardenSaveGame? Save() => Last is { } save && save.eventId == LiveEventDef.GetActive()?.id ? save : null;

    /// <summary>Reports what the player does here to the race and the season, whose features run in the garden at home.</summary>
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

    /// <summary>After the event, thanks the player and shows the prizes, as soon as the garden at home is on the screen.</summary>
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

    /// <summary>Takes the rewards that would be lost with the event's garden: a completed quest, and Mama Bear's present.</summary>
    internal static LootChest[] TakeOwed(GardenGame home) => Last is { } garden && garden.eventId != LiveEventDef.GetActive()?.id
        ? [.. AI.QuestAISubControllerExt.TakeDone(home, garden.questManager), .. AI.MamaBearAISubControllerExt.TakeOwed(garden)] : [];

    internal static void Leave() => TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);
}
