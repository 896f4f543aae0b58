using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>
/// Starts the game three times, each time in a new process: with an empty data folder, with the same folder again, and in a larger window.
/// Measures the time to the first scene, the memory used, and the processor time while the window is minimized.
/// </summary>
internal static class StartMode
{
    internal const string ChildArgument = "--started";

    /// <summary>Marks the lines of the measured process that belong to the report.</summary>
    internal const string Mark = "measured: ";

    /// <summary>The window sizes on screens with 1080 and 1440 lines. The second one uses high-resolution sprites.</summary>
    private static readonly string[] small = ["--size", "573x1020", "--sd"], large = ["--size", "776x1380"];

    private static readonly TimeSpan played = TimeSpan.FromSeconds(10), away = TimeSpan.FromSeconds(5);

    internal static int Run()
    {
        string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
        try
        {
            return Measure("first start", folder, small) | Measure("second start", folder, small)
                | Measure("on a high screen", folder, large);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// Starts and measures the game, in the child process. Declares the player's age, for which the game would otherwise wait.
    /// </summary>
    internal static int RunMeasured(Options options)
    {
        using GameSession session = GameSession.Begin(options) ?? throw new IOException("somebody else has the folder");
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true);
        double window = SinceLaunch();
        session.Open(options);
        PanelPreloader.Begin();
        if (TolConsentManager.IsNeedConsent())
            TolConsentManager.DeclareAge(30);
        PlayUntil(host, static () => MetaManager.instance is { IsInFirstScene: true });
        double scene = SinceLaunch();
        Console.Write($"{Mark}{scene:0.00} s to the first scene (window {window:0.00}");
        foreach ((string label, double seconds) in MetaManager.instance!.LoadTimes.Where(static t => t.Seconds >= 0.005))
            Console.Write($", {label} {seconds:0.00}");
        // Leave out these two times: they are already included in those of "Hotfix" and "InitialDownloads".
        double services = MetaManager.instance.LoadTimes.Where(static t => t.Label is not ("StaticData" or "RegisterAge"))
            .Sum(static t => t.Seconds);
        Console.WriteLine($", scene {scene - window - services:0.00}; {JitInfo.GetCompiledMethodCount()} methods compiled, {Environment.CpuUsage.TotalTime.TotalSeconds:0.0} s of processor time)");
        var watch = Stopwatch.StartNew();
        PlayUntil(host, () => watch.Elapsed > played);
        PutAway(host);
        return 0;
    }

    private static void PlayUntil(GameHost host, Func<bool> isDone)
    {
        var frame = Stopwatch.StartNew();
        while (!isDone())
        {
            // Frames have their real duration, as in a visible window.
            float seconds = Math.Max(0.001f, (float)frame.Elapsed.TotalSeconds);
            frame.Restart();
            host.RunFor(seconds, seconds);
            // Pause as long as the game's window does between two frames of the loading screen.
            Thread.Sleep(1);
        }
    }

    private static void PutAway(GameHost host)
    {
        string memory = $"{Environment.WorkingSet >> 20} MB in the garden";
        host.Window.PutAway();
        (long wakes, TimeSpan work) = (CountWakes(), Environment.CpuUsage.TotalTime);
        Task.Delay(away).ContinueWith(_ => host.Stop(), TaskScheduler.Default);
        host.Run();
        string often = OperatingSystem.IsLinux() ? $"{(CountWakes() - wakes) / away.TotalSeconds:0} wake-ups a second and " : "";
        Console.WriteLine($"{Mark}{memory}; put away, {often}{(Environment.CpuUsage.TotalTime - work) / away:0.0%} of a core");
    }

    /// <summary>How often the threads of this process have slept and been woken so far; 0 on systems other than Linux.</summary>
    private static long CountWakes() => !OperatingSystem.IsLinux()
        ? 0
        : Directory.GetDirectories("/proc/self/task").Select(static t => Path.Combine(t, "status")).Where(File.Exists)
        .SelectMany(File.ReadLines).Where(static l => l.StartsWith("voluntary", StringComparison.Ordinal))
        .Sum(static l => long.Parse(l.Split('\t')[1], CultureInfo.InvariantCulture));

    private static double SinceLaunch() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;

    private static int Measure(string label, string folder, string[] screen)
    {
        bool hasArrived = false;
        int result = ChildGame.Run(line =>
        {
            if (!line.StartsWith(Mark, StringComparison.Ordinal))
                return;
            Console.WriteLine($"{(hasArrived ? "" : label),-18}{line[Mark.Length..]}");
            hasArrived = true;
        }, [ChildArgument, "--data", folder, .. screen]);
        if (!hasArrived)
            Console.WriteLine($"{label,-18}never arrived");
        return result;
    }
}
