using System.Diagnostics;
using System.Runtime;
using Lantern;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Measures the way from the launch to the first scene, in processes of their own: on an empty data folder, and again on the same.</summary>
internal static class StartMode
{
    internal const string ChildArgument = "--started";

    /// <summary>The window as it opens on a screen of 1920 x 1080.</summary>
    private const int Width = 573, Height = 1020;

    internal static int Run()
    {
        string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
        try
        {
            return Measure("first start", folder) | Measure("second start", folder);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The measured game. Somebody has answered the age question at once.</summary>
    internal static int Arrive(Options options)
    {
        using GameSession session = GameSession.Begin(options) ?? throw new IOException("somebody else has the folder");
        if (TolConsentManager.IsNeedConsent())
            TolConsentManager.DeclareAge(30);
        using var host = new GameHost("Merrowdale", Width, Height, isHidden: true);
        double window = SinceLaunch();
        session.Open(options);
        var frame = Stopwatch.StartNew();
        while (MetaManager.instance is not { IsInFirstScene: true })
        {
            // As in a window that is seen: what takes a second takes a second, however many frames that is.
            float seconds = Math.Max(0.001f, (float)frame.Elapsed.TotalSeconds);
            frame.Restart();
            host.RunFor(seconds, seconds);
            // So does the window's own loop between the pictures of the loading screen.
            Thread.Sleep(1);
        }
        double scene = SinceLaunch();
        Console.Write($"{scene:0.00} s to the first scene (window {window:0.00}");
        foreach ((string label, double seconds) in MetaManager.instance.LoadTimes.Where(static t => t.Seconds >= 0.005))
            Console.Write($", {label} {seconds:0.00}");
        // Two of them are part of another.
        double services = MetaManager.instance.LoadTimes.Where(static t => t.Label is not ("StaticData" or "RegisterAge")).Sum(static t => t.Seconds);
        Console.WriteLine($", scene {scene - window - services:0.00}; {JitInfo.GetCompiledMethodCount()} methods compiled, {Environment.CpuUsage.TotalTime.TotalSeconds:0.0} s of processor time)");
        return 0;
    }

    private static double SinceLaunch() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;

    private static int Measure(string label, string folder)
    {
        using Process game = ChildGame.Start(ChildArgument, "--data", folder);
        game.ErrorDataReceived += static (_, _) => { };
        game.BeginErrorReadLine();
        string report = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        Console.WriteLine($"{label,-18}{report.Split('\n', StringSplitOptions.RemoveEmptyEntries).LastOrDefault(static l => l.Contains("first scene", StringComparison.Ordinal)) ?? "never arrived"}");
        return game.ExitCode;
    }
}
