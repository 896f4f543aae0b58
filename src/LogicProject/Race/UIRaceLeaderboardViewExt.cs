/*
 * Shows a leaderboard that is handed in, such as the final one from the prize letter, and scrolls
 * to the player's row once the panel opens.
 */
using System.Numerics;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class UIRaceLeaderboardViewExt
{
    public static void Initialize(this UIRaceLeaderboardView view, BaseGame game, BaseGameView gameView, string eventId,
        dbLeaderboardEntry<Avatar>[] leaderboardEntries)
    {
        view.leaderboardScroller!.Initialize(game, gameView, eventId, leaderboardEntries, isDelayLoad: false, isKeepPosition: false);
        // The jump waits for the opening, after the list has received its entries above.
        view.onOpen.AddListener(_ => ShowPlayer(view, Races.Place(game, leaderboardEntries)));
    }

    private static void ShowPlayer(UIRaceLeaderboardView view, int place)
    {
        // The place is -1 if the player isn't among the entries; the list then stays at its start.
        if (place >= 0)
            view.leaderboardScroller!.enhancedGrid!.JumpTo(place, new Vector2(0, 0.5f), 0.5f);
    }
}
