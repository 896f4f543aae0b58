namespace Tolvane.Merrowdale.AI;

/// <summary>Raises an event when the ID of the player's current race has changed, because a race has started or ended.</summary>
public static class LiveEventHouseAISubControllerExt
{
    public static void OnFirstUpdate(LiveEventHouseAISubController feature, HouseLogicContext context) =>
        feature.LastEventId = context.Game.liveEventManager.eventId;

    public static void OnUpdateFourFPS(LiveEventHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        string? now = context.Game.liveEventManager.eventId;
        if (now == feature.LastEventId)
            return;
        string? old = feature.LastEventId;
        feature.LastEventId = now;
        context.Game.ModelEventLiveEventIdChanged.Invoke(EventDataPool.instance.GetModelEventLiveEventIdChangedData(old ?? "", now ?? ""));
    }
}
