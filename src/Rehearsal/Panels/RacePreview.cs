namespace Tolvane.Merrowdale.View;

/// <summary>A field as the backend could send it, in which three went past the player.</summary>
internal static class RacePreview
{
    internal static dbLeaderboardEntry<Avatar>[] Standing(BaseGame game)
    {
        game.liveEventManager.lastSeenRaceRank = 2;
        return [.. Enumerable.Range(0, 20)
            .Select(i => new dbLeaderboardEntry<Avatar>
            {
                pid = i == 5 ? game.GetPlayerId() : $"bear-{i * 4}", score = 4200 - i * 210, aiScore = 4200 - i * 210
            })];
    }
}
