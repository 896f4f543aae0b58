namespace Merrowdale.Simulation;

/// <summary>Simulates one visit of the player to the game, on the floors and everywhere else.</summary>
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
