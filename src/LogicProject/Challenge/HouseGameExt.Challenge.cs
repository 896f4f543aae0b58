/*
 * Works out how many votes the player has left: the stored count applies only in the current
 * season and within 86400 seconds of the last reset, otherwise VotesADay does.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.Model;

public static partial class HouseGameExt
{
    internal const int VotesADay = 5;

    public static bool IsShowChallengeHouseVotePanel(this HouseGame game) =>
        Challenges.Today != null && game.GetChallengeHouseNumVotesLeft() > 0;

    /// <summary>Votes that the player has left today, as counted by the backend.</summary>
    public static int GetChallengeHouseNumVotesLeft(this HouseGame game) =>
        game.auxChallengeHouseManager is { } season && season.challengeId == HouseChallengeEventDef.GetCurActive()?.id
            && ServerTime.Unix < game.GetChallengeHouseNextVoteAt() ? season.votesLeft : VotesADay;

    /// <summary>
    /// Without a season this is 86400, a time long past.
    /// </summary>
    public static long GetChallengeHouseNextVoteAt(this HouseGame game) => (game.auxChallengeHouseManager?.lastVotesResetAt ?? 0) + 86400;
}
