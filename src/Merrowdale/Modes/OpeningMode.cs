using System.Diagnostics;
using System.Globalization;
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>
/// Opens every panel for the first time and prints the panels with the longest frames, not counting drawing. The garden is simulated in a
/// separate process, because loading the rules twice in one process would compile them twice.
/// </summary>
internal static class OpeningMode
{
    private const int WatchedFrames = 40, Named = 10;

    /// <summary>
    /// Seconds before the first panel opens, as with a player who looks at the garden first. In real time, because other threads prepare
    /// panels meanwhile.
    /// </summary>
    private const double LookAroundSec = 5;

    private const string PlayedMinutes = "60";

    private static long drawAt;

    /// <summary>
    /// Measures a garden after an hour of play, in two runs. The first run records which methods it uses, and the second compiles them in
    /// advance. Each run has its own copy of the garden, because opening panels changes it.
    /// </summary>
    internal static void Print()
    {
        string folder = Directory.CreateTempSubdirectory("merrowdale").FullName, first = Path.Combine(folder, "first"),
            next = Path.Combine(folder, "next");
        foreach (string garden in new[] { first, next })
            Tell("", "--simulate", PlayedMinutes, "--data", garden, "--picture", Path.Combine(folder, "garden.png"));
        Tell("first openings", "--openings", "--data", first);
        Directory.Move(Path.Combine(first, JitWarmUp.Folder), Path.Combine(next, JitWarmUp.Folder));
        Tell("on the next day", "--openings", "--data", next);
        Directory.Delete(folder, recursive: true);
    }

    internal static int Run(Options options)
    {
        using GameSession session = GameSession.Begin(options, isPassing: true) ?? throw new IOException("somebody else has the folder");
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsDrawn = false };
        session.Open(options);
        PictureMode.WaitForStart(host, played: null);
        PanelPreloader.Begin();
        for (double end = Clock.RealTime + LookAroundSec; Clock.RealTime < end; Thread.Sleep(2))
            host.RunFor(1 / 60f);
        FrameLoop.InsertSystem(FramePhase.Draw, static () => drawAt = Stopwatch.GetTimestamp());
        (string Panel, double Ms)[] slowest = [
            .. (options.Panel != null ? [options.Panel] : Previews.Names).Select(panel => (panel, LongestFrame(host, panel)))
                .OrderByDescending(static o => o.Item2)];
        JitWarmUp.Keep();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{StartMode.Mark}{slowest.Count(static o => o.Ms > 8)} of {slowest.Length} take more than 8 ms: ")
            + string.Join(", ", slowest.Take(Named)
                .Select(static o => string.Create(CultureInfo.InvariantCulture, $"{o.Panel} {o.Ms:0.0}"))));
        return 0;
    }

    private static double LongestFrame(GameHost host, string panel)
    {
        PanelTour.ComeHome(host);
        Try(Previews.Prepare, panel);
        host.RunFor(1 / 60f);
        // This input counts as activity by the player, so that tasks for idle times don't run now.
        InputState.Post(new InputEvent(InputKind.Move, default));
        double longest = 0;
        for (int i = 0; i < WatchedFrames; i++)
        {
            bool isHidden = TolSceneManager.instance is { isLoading: true };
            long start = Stopwatch.GetTimestamp();
            if (i == 0)
                Try(Previews.OpenPrepared, panel);
            FrameLoop.Run(1 / 60f);
            // Slow frames behind a loading screen don't matter.
            if (!isHidden && TolSceneManager.instance is not { isLoading: true })
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(start, drawAt).TotalMilliseconds);
        }
        return longest;
    }

    private static void Try(Action<string> step, string panel)
    {
        try { step(panel); }
        catch (Exception) { /* The error has been logged. Go on, to measure the remaining panels. */ }
    }

    private static void Tell(string label, params string[] arguments) => ChildGame.Run(line =>
    {
        if (line.StartsWith(StartMode.Mark, StringComparison.Ordinal))
            Console.WriteLine($"{label,-18}{line[StartMode.Mark.Length..]}");
    }, arguments);
}
