/*
 * Keeps the player's race and the backend in step. Each update first lets RaceLife start or end a
 * race, then calls Sync if one is held and the interval has passed. Sync sends the race's journal,
 * and OnSynced removes the entries that the backend reports as counted. Points reach that journal
 * through RacePoints, which is also fed from here by player stats.
 */
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.AI;

/// <summary>Enters the player in each race, sends the points to the backend, and delivers the result as a letter.</summary>
public static class RaceGardenAISubControllerExt
{
    private const string SyncId = "raceSync";
    private const long SyncEverySec = 120, LastSyncEverySec = 20;

    public static void OnModelEventPlayerStatUpdated(RaceGardenAISubController feature, GardenLogicContext context,
        ModelEventPlayerStatUpdatedData data) =>
        RacePoints.OnPlayerStat(context.Game, data.playerStat);

    public static void OnUpdateFourFPS(RaceGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        Events.EventGarden.SayGoodbye(context);
        // Must be read before Follow, which can change the ID; the comparison below detects a new
        // race.
        string? before = game.liveEventManager.eventId;
        RaceLife.Instance.Follow(game, context.View);
        if (game.liveEventManager.eventId is not { } race)
            return;
        // Zero makes the interval count as elapsed, so a new race is synced at once.
        if (race != before)
            feature.lastSyncAt = 0;
        bool isOver = Races.Running(game) == null;
        // With no race running but an ID still held, syncs come every 20 seconds instead of 120,
        // until the result is in.
        if (ServerTime.Unix - feature.lastSyncAt >= (isOver ? LastSyncEverySec : SyncEverySec) && !(isOver && RaceResult.IsIn(game)))
            Sync(feature, context);
    }

    private static void Sync(RaceGardenAISubController feature, GardenLogicContext context)
    {
        // Returning before lastSyncAt is set means that the next update tries again, without
        // waiting for the interval.
        if (feature.IsHasApiCalls || MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is not { } backend || !backend.IsInit())
            return;
        GardenGame game = context.Game;
        string eventId = game.liveEventManager.eventId!;
        LiveEventDef? race = LiveEventDef.GetById(eventId);
        feature.lastSyncAt = ServerTime.Unix;
        feature.IncApiCalls(SyncId);
        backend.ServerGeneric(SyncId, reply => OnSynced(feature, game, eventId, reply), error =>
        {
            feature.DecApiCalls(SyncId);
            // The player isn't registered for this race at the backend, so there will be no result: stop waiting for it.
            if (error == "ERR_NO_RACE" && game.liveEventManager.eventId == eventId)
                game.liveEventManager.eventId = null;
            return true;
        }, false,
            new("eventId", eventId), new("startAt", race?.startAt ?? 0), new("endAt", race?.endAt ?? 0),
            new("entries", game.liveEventManager.raceJournal.ToArray()), new("avatar", game.avatarManager.you));
    }

    private static void OnSynced(RaceGardenAISubController feature, GardenGame game, string eventId, Dictionary<string, object?> reply)
    {
        feature.DecApiCalls(SyncId);
        // The race may have changed while the call was under way; a late reply mustn't touch the
        // new race's journal.
        if (game.liveEventManager.eventId != eventId)
            return;
        // Removal goes by ID, so points earned since the request was sent stay for the next sync.
        game.liveEventManager.RemoveJournalEntries(JsonUtil.Deserialize<ulong[]>(reply, "countedUids"));
        game.ModelEventAuxRaceUpdated.Invoke(EventDataPool.instance.GetModelEventAuxRaceUpdatedData());
    }
}
