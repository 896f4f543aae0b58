using System.Diagnostics;
using Lantern;

namespace Merrowdale.Modes;

/// <summary>
/// Prints how long start-up takes, which panels open slowly, and the cost of a frame in a test scene and in a full garden, also as a ratio
/// to a bare drawing loop. The garden is measured again with a driver that draws nothing, to leave out the driver's share.
/// </summary>
internal static class BenchMode
{
    /// <summary>Minutes of play after which the first garden has all its floors and bears.</summary>
    private const string MinutesTillFull = "30";

    private const int Frames = 400;

    /// <summary>Environment variable that makes Mesa, the graphics driver on Linux, accept all commands and draw nothing.</summary>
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
            // End the report after the line "draw". The slowest frames and the memory, which follow it, would be wrong: with GALLIUM_NOOP
            // the driver never frees memory.
            PrintGarden(options, lastLine: "draw");
        }
        return result;
    }

    /// <summary>Measures the current scene and prints the result.</summary>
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
    /// Simulates the garden in one process and measures it in another. Loading the rules twice in one process would compile them twice,
    /// which doesn't happen to players.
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
