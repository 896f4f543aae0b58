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
            game.persistVarsManager.SetVar(names[i], Raised(game, i, playedSec));
    }

    /// <summary>
    /// Extends the stages of an absence by the play time in another garden. That time is also an absence from this garden, which shortens
    /// the first stage; adding the played seconds to that stage cancels this.
    /// </summary>
    internal static void RaiseFromAfar(GardenGame game, double playedSec)
    {
        for (int i = 0; i < names.Length - 1; i++)
            game.persistVarsManager.SetVar(names[i], RaisedFromAfar(game, i, playedSec));
    }

    /// <summary>
    /// Converts an absence to the seconds of full income that it is worth. <paramref name="factor"/> (from perks and keepsakes) raises what
    /// the bears earn in each stage, but not above the full income. <paramref name="playedSec"/> is play time for which
    /// <see cref="RaiseFromAfar"/> hasn't been called yet.
    /// </summary>
    internal static double WorkedSec(GardenGame game, double awaySec, double factor, double playedSec)
    {
        double worked = 0;
        for (int i = 0; i < names.Length; i++)
        {
            double sec = Math.Min(awaySec, AwayStage.All[i].Sec * RaisedFromAfar(game, i, playedSec));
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

    private static double RaisedFromAfar(GardenGame game, int stage, double playedSec) =>
        Raised(game, stage, playedSec) + (stage == 0 ? playedSec / AwayStage.All[0].Sec : 0);

    private static double Raised(GardenGame game, int stage, double playedSec) =>
        Math.Max(Left(game, stage), Math.Min(Rules.ZealMost, Left(game, stage) + playedSec / Rules.ZealAfterSec));

    /// <summary>What is left of a stage of absence, as a fraction of <see cref="AwayStage.Sec"/>; above 1 after long play.</summary>
    private static double Left(GardenGame game, int stage) => game.persistVarsManager.GetVar(names[stage], 1.0);
}
