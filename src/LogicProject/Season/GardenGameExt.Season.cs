/*
 * Takes the wait for new tasks from `SeasonTasks`, ignoring the game.
 */
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.Model;

public static partial class GardenGameExt
{
    public static long BattlePassGetSecTillTaskRefresh(this GardenGame game) => SeasonTasks.SecTillNew;
}
