using System.Diagnostics;
using Lantern;

namespace Merrowdale.Modes;

/// <summary>
/// Prints how long a start takes, which panels open slowly, and what a frame costs: in a scene of the engine alone, with thirty
/// figures and an open panel, and in a full garden as it is played. Each ends with the ratio to a bare loop, which also measures the
/// driver and cold caches; so the garden's own share comes once more, with a driver that draws nothing.
/// </summary>
internal static class BenchMode
{
    /// <summary>By now the first garden has all its floors and bears.</summary>
    private const string MinutesTillFull = "30";

    private const int Frames = 400;

    /// <summary>Tells Mesa, which draws on Linux, to take everything and draw nothing.</summary>
    private const string DrawNothing = "GALLIUM_NOOP";

    internal static int Run(Options options)
    {
        StartMode.Run();
        OpeningMode.Print();
        Console.WriteLine("\nthe engine's own scene");
        using (var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true))
        {
            BenchScene.Build();
            FrameLoop.Run(1 / 60f);
            host.RunFor(2);
            Print(host);
        }
        Console.WriteLine("\na full garden");
        int result = PrintGarden(options, lastLine: "ratio");
        if (OperatingSystem.IsLinux())
        {
            Console.WriteLine("\nof it the game's own share");
            Environment.SetEnvironmentVariable(DrawNothing, "1");
            // That driver never gives memory back, so its slowest frames say nothing of the game.
            PrintGarden(options, lastLine: "draw");
        }
        return result;
    }

    /// <summary>What the present scene costs.</summary>
    internal static void Print(GameHost host)
    {
        FrameCost cost = FrameCost.Measure(host, Frames);
        Console.WriteLine($"update            {cost.Update:0.000} ms");
        Console.WriteLine($"layout            {cost.Layout:0.000} ms");
        Console.WriteLine($"draw              {cost.Draw:0.000} ms");
        Console.WriteLine($"slowest hundredth {cost.Slowest:0.000} ms and more");
        Console.WriteLine($"allocated         {cost.UsualBytes:0} bytes in a usual frame, {cost.MeanBytes:0} on average");
        using Process self = Process.GetCurrentProcess();
        Console.WriteLine($"memory            {self.WorkingSet64 >> 20} MB, of it {GC.GetTotalMemory(forceFullCollection: false) >> 20} MB objects");
        Console.WriteLine($"bare loop         {cost.BareLoop:0.000} ms for {cost.Quads} sprites");
        Console.WriteLine($"ratio {cost.Ratio:0.00}");
    }

    /// <summary>
    /// Played by one process and measured in another: rules that are loaded twice have to be compiled there, which no player waits for.
    /// </summary>
    private static int PrintGarden(Options options, string lastLine)
    {
        string folder = Directory.CreateTempSubdirectory("merrowdale").FullName, picture = Path.Combine(folder, "garden.png");
        ChildGame.Run(static _ => { }, "--simulate", MinutesTillFull, "--data", folder, "--picture", picture);
        bool isReport = false;
        int result = ChildGame.Run(line =>
        {
            isReport |= line.StartsWith("update", StringComparison.Ordinal);
            if (isReport)
                Console.WriteLine(line);
            isReport &= !line.StartsWith(lastLine, StringComparison.Ordinal);
        }, "--bench", "--data", folder, "--picture", picture, "--size", $"{options.Size.X}x{options.Size.Y}");
        Directory.Delete(folder, recursive: true);
        return result;
    }
}
