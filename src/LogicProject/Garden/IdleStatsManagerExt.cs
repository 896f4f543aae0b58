/*
 * Initializes the stats by calling their own Reset, nothing more.
 */
namespace Tolvane.Merrowdale.Model;

public static class IdleStatsManagerExt
{
    public static void Init(IdleStatsManager stats) => stats.Reset();
}
