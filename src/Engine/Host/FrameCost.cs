using System.Diagnostics;

namespace Lantern;

/// <summary>
/// What a frame costs the main thread: the time in milliseconds and the allocated bytes. For comparison, <see cref="BareLoop"/> is the time
/// of a loop that only draws the same quads.
/// </summary>
public sealed record FrameCost(double Update, double Layout, double Draw, double BareLoop, double Slowest, double UsualBytes,
    double MeanBytes, int Quads)
{
    public double Total => Update + Layout + Draw;

    public double Ratio => Total / BareLoop;

    /// <summary>
    /// Runs frames with a time step of 1/60 second and measures them. The times are medians, except for <see cref="Slowest"/>, which is the
    /// 99th percentile of the total time of a frame.
    /// </summary>
    public static FrameCost Measure(GameHost host, int frames)
    {
        var (update, layout, draw, bare) = (new double[frames], new double[frames], new double[frames], new double[frames]);
        long layoutAt = 0, drawAt = 0;
        void MarkLayout() => layoutAt = Stopwatch.GetTimestamp();
        void MarkDraw() => drawAt = Stopwatch.GetTimestamp();
        FrameLoop.InsertSystem(FramePhase.Layout, MarkLayout);
        FrameLoop.InsertSystem(FramePhase.Draw, MarkDraw);

        var bytes = new double[frames];
        for (int i = 0; i < frames; i++)
        {
            // Waits for the graphics card, so that work left from earlier frames isn't measured.
            host.Painter.Device.Finish();
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            FrameLoop.Run(1 / 60f);
            long end = Stopwatch.GetTimestamp();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            update[i] = Stopwatch.GetElapsedTime(start, layoutAt).TotalMilliseconds;
            layout[i] = Stopwatch.GetElapsedTime(layoutAt, drawAt).TotalMilliseconds;
            draw[i] = Stopwatch.GetElapsedTime(drawAt, end).TotalMilliseconds;
            host.Painter.Device.Finish();
            bare[i] = host.Painter.MeasureBareLoop();
        }
        FrameLoop.RemoveSystem(FramePhase.Layout, MarkLayout);
        FrameLoop.RemoveSystem(FramePhase.Draw, MarkDraw);
        double[] total = [.. update.Zip(layout, draw).Select(static t => t.First + t.Second + t.Third).Order()];
        return new FrameCost(Median(update), Median(layout), Median(draw), Median(bare), total[frames * 99 / 100], Median(bytes),
            bytes.Average(), host.Painter.QuadCount);

        static double Median(double[] values)
        {
            Array.Sort(values);
            return values[values.Length / 2];
        }
    }
}
