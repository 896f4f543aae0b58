namespace Tolvane.Merrowdale.Race;

/// <summary>How the player's race ended.</summary>
internal static class RaceResult
{
    /// <summary>The race is over, and all points are in.</summary>
    internal static bool IsIn(GardenGame game) =>
        game.auxRaceManager is { status: "finished" } aux && aux.liveEventId == game.liveEventManager.eventId
            && game.liveEventManager.raceJournal.Count == 0;

    /// <summary>The prize comes by post with the standing, where there is somebody to read it. Whoever has it has left the race.</summary>
    internal static LootChest[] Take(GardenGame game)
    {
        if (!IsIn(game) || game.liveEventManager.eventId is not { } eventId)
            return [];
        dbLeaderboardEntry<Avatar>[]? entries = Races.Standing(game, eventId);
        int place = Races.Place(game, entries);
        game.liveEventManager.eventId = null;
        if (place < 0 || entries![place].score <= 0)
            return [];
        var result = new MailRaceResult { eventId = eventId, leaderboardEntries = entries, rank = place };
        if (UI.OverlaySubView.instance == null)
            return [.. AI.Letters.Presents(result)];
        AI.Letters.Send(game, result);
        return [];
    }
}
