using Tolvane;
using Tolvane.Merrowdale.Core;

namespace Merrowdale.Simulation;

/// <summary>
/// Plays everything except the floors: chest, streak, yard, wishes, clothes, neighbours, season, pet and events. This class only decides
/// when; the actions are in Rehearsal.dll (HomePlayerExt), because they depend on the rules.
/// </summary>
internal sealed class HomePlayer(GardenRun run, Action<string> news)
{
    private const double FirstLookSec = 2, EverySec = 20;

    private double nextLookAt;

    /// <summary>Call this when the player opens the game. Waiting rewards are collected two seconds later.</summary>
    internal void Arrive() => nextLookAt = run.Seconds + FirstLookSec;

    internal void Play()
    {
        if (run.Seconds < nextLookAt)
            return;
        nextLookAt = run.Seconds + EverySec;
        this.Hook().Call<GameModes, Action<string>>(run.Modes, news);
    }
}
