using Tolvane;
using Tolvane.Merrowdale.Core;

namespace Merrowdale.Simulation;

/// <summary>
/// All that a player does beside the floors: chest, streak, yard, wishes, clothes, neighbours, season, pet, events. What there is to
/// do is a matter of the rules, so they do it.
/// </summary>
internal sealed class HomePlayer(GardenRun run, Action<string> news)
{
    private const double FirstLookSec = 2, EverySec = 20;

    private double nextLookAt;

    /// <summary>Somebody has just opened the game: the chest comes first.</summary>
    internal void Arrive() => nextLookAt = run.Seconds + FirstLookSec;

    internal void Play()
    {
        if (run.Seconds < nextLookAt)
            return;
        nextLookAt = run.Seconds + EverySec;
        this.Hook().Call<GameModes, Action<string>>(run.Modes, news);
    }
}
