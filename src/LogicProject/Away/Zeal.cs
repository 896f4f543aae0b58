namespace Tolvane.Merrowdale.Away;

/// <summary>
/// Left alone the bears go on as before for a while, and then do less and less. The longer somebody was with them, the longer each
/// stage lasts; what an absence used up only more company brings back, so that neither a restart nor a short look is worth anything.
/// </summary>
internal static class Zeal
{
    private static readonly string[] names = [.. AwayStage.All.Select(static (_, i) => $"Zeal{i}")];

    internal static void Raise(GardenGame game, double playedSec)
    {
        for (int i = 0; i < names.Length - 1; i++)
            game.persistVarsManager.SetVar(names[i],
                Math.Max(Left(game, i), Math.Min(Rules.ZealMost, Left(game, i) + playedSec / Rules.ZealAfterSec)));
    }

    /// <summary>
    /// Whoever plays elsewhere keeps them company all the same: that time is paid as time away, and uses up only what it brings here.
    /// </summary>
    internal static void RaiseFromAfar(GardenGame game, double playedSec)
    {
        Raise(game, playedSec);
        game.persistVarsManager.SetVar(names[0], Left(game, 0) + playedSec / AwayStage.All[0].Sec);
    }

    /// <summary>The seconds of full income that an absence is worth; never more than if somebody had stayed.</summary>
    internal static double WorkedSec(GardenGame game, double awaySec, double factor)
    {
        double worked = 0;
        for (int i = 0; i < names.Length; i++)
        {
            double sec = Math.Min(awaySec, AwayStage.All[i].Sec * Left(game, i));
            worked += sec * Math.Min(1, AwayStage.All[i].Share * factor);
            awaySec -= sec;
        }
        return worked;
    }

    internal static void Spend(GardenGame game, double awaySec)
    {
        for (int i = 0; i < names.Length - 1; i++)
        {
            double sec = Math.Min(awaySec, AwayStage.All[i].Sec * Left(game, i));
            game.persistVarsManager.SetVar(names[i], Left(game, i) - sec / AwayStage.All[i].Sec);
            awaySec -= sec;
        }
    }

    /// <summary>1 for whoever was there as long as people usually are.</summary>
    private static double Left(GardenGame game, int stage) => game.persistVarsManager.GetVar(names[stage], 1.0);
}
