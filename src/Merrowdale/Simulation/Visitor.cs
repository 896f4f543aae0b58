namespace Merrowdale.Simulation;

/// <summary>Somebody who opens the game for a while: looks after house and yard, and after the floors.</summary>
internal sealed class Visitor(GardenRun run, Action<string> news)
{
    private readonly HomePlayer home = new(run, news);
    private readonly SensiblePlayer player = new(run);

    internal void Play(double seconds, Action eachStep)
    {
        home.Arrive();
        for (double end = run.Seconds + seconds; run.Seconds < end;)
        {
            run.Advance();
            eachStep();
            home.Play();
            player.Play();
        }
    }
}
