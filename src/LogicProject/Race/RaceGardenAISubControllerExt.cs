using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.AI;

/// <summary>Takes the player into each race, keeps the backend up to date, and sends the result by post.</summary>
public static class RaceGardenAISubControllerExt
{
    private const string SyncId = "raceSync";
    private const long SyncEverySec = 120, LastSyncEverySec = 20;

    public static void OnModelEventPlayerStatUpdated(RaceGardenAISubController feature, GardenLogicContext context, ModelEventPlayerStatUpdatedData data) =>
        RacePoints.OnPlayerStat(context.Game, data.playerStat);

    public static void OnUpdateFourFPS(RaceGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        LiveEventManager state = context.Game.liveEventManager;
        if (!Races.IsKnown(context.Game) || LiveEventDef.GetActive() is not { } active)
            return;
        Events.EventGarden.SayGoodbye(context);
        if (state.eventId == null)
            Begin(feature, context, active);
        bool isOver = state.eventId != active.id;
        if (isOver && context.Game.auxRaceManager is { status: "finished" } aux && aux.liveEventId == state.eventId && state.raceJournal.Count == 0)
            End(feature, context, active);
        else if (ServerTime.Unix - feature.lastSyncAt >= (isOver ? LastSyncEverySec : SyncEverySec))
            Sync(feature, context);
    }

    private static void Begin(RaceGardenAISubController feature, GardenLogicContext context, LiveEventDef race)
    {
        context.Game.liveEventManager.ResetToNewEvent(race.id);
        feature.lastSyncAt = 0;
    }

    private static void End(RaceGardenAISubController feature, GardenLogicContext context, LiveEventDef next)
    {
        string eventId = context.Game.liveEventManager.eventId!;
        dbLeaderboardEntry<Avatar>[] entries = Races.Standing(context.Game, eventId)!;
        int place = Races.Place(context.Game, entries);
        if (place >= 0 && entries[place].score > 0)
        {
            var result = new MailRaceResult { eventId = eventId, leaderboardEntries = entries, rank = place };
            if (context.View != null)
                Letters.Send(context.Game, result);
            else
                foreach (LootChest chest in Letters.Presents(result))
                    context.Game.GrantLoot(chest, AnalyticsSource.RaceClaim_Reward, eventId);
        }
        Begin(feature, context, next);
    }

    private static void Sync(RaceGardenAISubController feature, GardenLogicContext context)
    {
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
            // Nobody knows any more that the player was in that race: there is nothing to wait for.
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
        if (game.liveEventManager.eventId != eventId)
            return;
        game.liveEventManager.RemoveJournalEntries(JsonUtil.Deserialize<ulong[]>(reply, "countedUids"));
        game.ModelEventAuxRaceUpdated.Invoke(EventDataPool.instance.GetModelEventAuxRaceUpdatedData());
    }
}
