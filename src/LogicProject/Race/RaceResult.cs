namespace Tolvane.Merrowdale.Race;

/// <summary>Checks whether a race's final result has arrived, and sends the player the prize.</summary>
internal static class RaceResult
{
    /// <summary>Whether the result is final: the race is over, and the backend has counted all points.</summary>
    internal static bool IsIn(GardenGame game) =>
        game.auxRaceManager is { status: "finished" } aux && aux.liveEventId == game.liveEventManager.eventId
            && game.liveEventManager.raceJournal.Count == 0;

    /// <summary>
    /// Ends the race for the player, and sends a letter with the prize and the final leaderboard. In simulations, which have no screen,
    /// returns the prize instead.
    /// </summary>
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
