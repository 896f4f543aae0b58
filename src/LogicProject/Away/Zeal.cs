namespace Tolvane.Merrowdale.Away;

/// <summary>
/// How well the bears work while the player is away. An absence has several stages: in the first, the bears earn almost as much as usual,
/// in each later one less. Play makes the stages longer, an absence uses them up, and only more play restores them, so restarts and short
/// visits gain nothing.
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
    /// Extends the stages of an absence by the play time in another garden. That time is also an absence from this garden, which shortens
    /// the first stage; adding the played seconds to that stage cancels this.
    /// </summary>
    internal static void RaiseFromAfar(GardenGame game, double playedSec)
    {
        Raise(game, playedSec);
        game.persistVarsManager.SetVar(names[0], Left(game, 0) + playedSec / AwayStage.All[0].Sec);
    }

    /// <summary>
    /// Converts an absence to the seconds of full income that it is worth. <paramref name="factor"/> (from perks and keepsakes) raises what
    /// the bears earn in each stage, but not above the full income.
    /// </summary>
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

    /// <summary>What is left of a stage of absence, as a fraction of <see cref="AwayStage.Sec"/>; above 1 after long play.</summary>
    private static double Left(GardenGame game, int stage) => game.persistVarsManager.GetVar(names[stage], 1.0);
}
