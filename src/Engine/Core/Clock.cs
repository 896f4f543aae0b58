using System.Diagnostics;

namespace Lantern;

/// <summary>
/// The times of the present frame, in seconds. Times since the start are doubles: a window may stay open for weeks, and floats would become
/// too coarse.
/// </summary>
public static class Clock
{
    /// <summary>The longest step in seconds by which a frame advances the clock: after a stall, timers must not jump.</summary>
    public const float LongestFrame = 0.1f;

    /// <summary><see cref="StepsMissed"/> makes up for at most this many seconds of a slow frame. The rest is lost.</summary>
    private const float MostMadeUp = 1;

    private static readonly Stopwatch sinceStart = Stopwatch.StartNew();
    private static float missed;

    /// <summary>Game time: stands still while <see cref="Scale"/> is 0.</summary>
    public static double Time { get; private set; }

    public static float Delta { get; private set; }

    public static double UnscaledTime { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>
    /// The real length of the last frame in seconds, without the limit of <see cref="LongestFrame"/>: for code that has to follow real
    /// time.
    /// </summary>
    public static float FrameSeconds { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>
    /// How many extra steps of <see cref="LongestFrame"/> a simulation has to run in this frame to keep up with real time after slow
    /// frames. Only the first second of a long frame counts, so that catching up doesn't itself slow the game down.
    /// </summary>
    public static int StepsMissed { get; private set; }

    public static float Scale { get; set; } = 1f;

    /// <summary>Seconds since the program started, measured at the call and not once for each frame.</summary>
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
