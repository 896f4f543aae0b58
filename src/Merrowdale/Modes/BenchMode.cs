using Lantern;

namespace Merrowdale.Modes;

/// <summary>Prints how long a start takes, and what a frame costs in a full garden with an open panel. The last line is the ratio to a bare loop.</summary>
internal static class BenchMode
{
    internal static int Run(Options options)
    {
        StartMode.Run();
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true);
        BenchScene.Build();
        FrameLoop.Run(1 / 60f);
        host.RunFor(2);
        Print(host);
        return 0;
    }

    /// <summary>What the present scene costs.</summary>
    internal static void Print(GameHost host)
    {
        FrameCost cost = FrameCost.Measure(host, 200);
        Console.WriteLine($"update            {cost.Update:0.000} ms");
        Console.WriteLine($"layout            {cost.Layout:0.000} ms");
        Console.WriteLine($"draw              {cost.Draw:0.000} ms");
        Console.WriteLine($"allocated         {cost.BytesPerFrame:0} bytes a frame");
        Console.WriteLine($"bare loop         {cost.BareLoop:0.000} ms for {cost.Quads} sprites");
        Console.WriteLine($"ratio {cost.Ratio:0.00}");
    }
}
