using System.Diagnostics;

namespace Lantern;

/// <summary>The times of the present frame, in seconds. Doubles, since a window may stay open for weeks.</summary>
public static class Clock
{
    /// <summary>No frame counts for more than this: after a stall every timer would jump.</summary>
    public const float LongestFrame = 0.1f;

    /// <summary>More than this is not made up for: it was no slow picture, but a stall.</summary>
    private const float MostMadeUp = 1;

    private static readonly Stopwatch sinceStart = Stopwatch.StartNew();
    private static float missed;

    /// <summary>Game time: stands still while <see cref="Scale"/> is 0.</summary>
    public static double Time { get; private set; }

    public static float Delta { get; private set; }

    public static double UnscaledTime { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>How long the last frame really took, however long that was: for what is due by the clock on the wall.</summary>
    public static float FrameSeconds { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>
    /// How many steps of <see cref="LongestFrame"/> slow frames have not counted, for whoever keeps pace with the clock on the wall. That is
    /// never more than ten a second, so that nothing gets slower by it.
    /// </summary>
    public static int StepsMissed { get; private set; }

    public static float Scale { get; set; } = 1f;

    /// <summary>Real time since the program started; runs on inside a frame.</summary>
    public static double RealTime => sinceStart.Elapsed.TotalSeconds;

    internal static void Advance(float seconds)
    {
        FrameSeconds = seconds;
        UnscaledDelta = Math.Clamp(seconds, 0f, LongestFrame);
        Delta = UnscaledDelta * Scale;
        UnscaledTime += UnscaledDelta;
        Time += Delta;
        missed += Math.Max(0, Math.Min(seconds, MostMadeUp) - UnscaledDelta) * Scale;
        StepsMissed = (int)(missed / LongestFrame);
        missed -= StepsMissed * LongestFrame;
        FrameCount++;
    }
}
