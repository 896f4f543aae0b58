namespace Tolvane.Merrowdale.View;

public static class UIRaceLeaderboardViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceLeaderboardView view, string eventId, dbLeaderboardEntry<Avatar>[] leaderboardEntries) =>
        view.leaderboardScroller!.Initialize(game, gameView, eventId, leaderboardEntries, isDelayLoad: false, isKeepPosition: false);
}
