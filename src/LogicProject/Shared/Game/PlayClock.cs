using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The total number of seconds that the player has played. Time in which the game is open but not used doesn't count.</summary>
internal static class PlayClock
{
    internal static double Now(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.ActivePlaySec, 0.0);

    /// <summary>
    /// Adds seconds to the play time, but only if the player is at the computer. Sets the statistic directly, because the model's method
    /// would raise an event at each update.
    /// </summary>
    internal static void Advance(BaseGame game, double sec)
    {
        if (Presence.IsAnybodyThere)
            game.playerStatsManager.SetPlayerStat(PlayerStat.ActivePlaySec, Now(game) + sec);
    }
}
