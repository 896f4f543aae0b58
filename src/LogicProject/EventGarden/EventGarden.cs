using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// Some races bring a garden of their own. The player goes there and comes home again; each garden keeps its save, and what is
/// won there belongs to the player at once.
/// </summary>
internal static class EventGarden
{
    /// <summary>Nobody sets out just before the end.</summary>
    private const long LastWaySec = 60;

    private const string SaidGoodbye = "EventGardenGoodbye";

    /// <summary>The last garden of an event that the player has been to.</summary>
    private static LTEGardenSaveGame? Last =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.eventSave;

    internal static bool IsBroughtBy(LiveEventDef? race) =>
        GardenTemplate.GetGardenTemplateById(race?.eventType.ToLTEGardenTemplateId()) is LTEGardenTemplate;

    /// <summary>
    /// The garden of a race is as long for everybody: whatever makes the one at home richer stays at home, but for gold that was bought for
    /// all gardens, what runs for some minutes of play, and the clothes of the race.
    /// </summary>
    internal static bool IsPlayed(BaseGame game) => game is LTEGardenGame or CoreGame;

    internal static bool IsOpen(BaseGame game) =>
        Races.IsKnown(game) && LiveEventDef.GetActive() is { } race && race.endAt - ServerTime.Unix > LastWaySec && IsBroughtBy(race);

    /// <summary>A race brings either a tower or the greenhouse.</summary>
    internal static bool IsAnyOpen(BaseGame game) => IsOpen(game) || View.Greenhouse.IsOpen(game);

    /// <summary>The event that this garden belongs to has ended.</summary>
    internal static bool IsOver(LTEGardenGame game) => LiveEventDef.GetActive()?.id != game.lteGardenSaveGame!.eventId;

    /// <summary>The garden as the player left it; none before the first visit.</summary>
    internal static LTEGardenSaveGame? Save() => Last is { } save && save.eventId == LiveEventDef.GetActive()?.id ? save : null;

    /// <summary>Race and season have their features at home. What is done here counts for them, too.</summary>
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

    /// <summary>When the event is over, the captain says thank you, wherever the player was at its end.</summary>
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

    /// <summary>The quest that was done there goes with the garden, and so does what Mama Bear was about to give.</summary>
    internal static LootChest[] TakeOwed(GardenGame home) => Last is { } garden && garden.eventId != LiveEventDef.GetActive()?.id
        ? [.. AI.QuestAISubControllerExt.TakeDone(home, garden.questManager), .. AI.MamaBearAISubControllerExt.TakeOwed(garden)] : [];

    internal static void Leave() => TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);
}
