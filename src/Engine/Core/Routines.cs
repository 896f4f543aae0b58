using System.Collections;

namespace Lantern;

/// <summary>
/// An operation that a routine can wait for. The routine continues in the first frame in which <see cref="IsDone"/> is true.
/// </summary>
public interface IWaitable
{
    bool IsDone { get; }
}

/// <summary>
/// The objects that a routine yields in order to wait. "yield return null" waits for the next frame; yielding another iterator waits
/// for its end.
/// </summary>
public static class Wait
{
    /// <summary>Waits until the frame has been drawn.</summary>
    public static readonly object EndOfFrame = new();

    public static IWaitable Seconds(float seconds) => new Until(Clock.Time + seconds, unscaled: false);

    public static IWaitable UnscaledSeconds(float seconds) => new Until(Clock.UnscaledTime + seconds, unscaled: true);

    public static IWaitable For(Func<bool> test) => new Test(test);

    /// <summary>Waits for work on another thread, whether it succeeds or fails.</summary>
    public static IWaitable For(Task work) => new Work(work);

    /// <summary>Whether a routine waits for work on another thread, such as a download.</summary>
    public static bool IsWorkPending => Routines.IsWorkPending;

    private sealed class Until(double time, bool unscaled) : IWaitable
    {
        public bool IsDone => (unscaled ? Clock.UnscaledTime : Clock.Time) >= time;
    }

    private sealed class Test(Func<bool> test) : IWaitable
    {
        public bool IsDone => test();
    }

    internal sealed class Work(Task work) : IWaitable
    {
        public bool IsDone => work.IsCompleted;
    }
}

/// <summary>An iterator that runs over several frames. Stopping a routine that has ended does nothing.</summary>
public sealed class Routine : IWaitable
{
    private readonly Stack<IEnumerator> nested = new();
    private IWaitable? wait;

    internal readonly Component Host;
    internal bool WaitsForEndOfFrame;

    internal Routine(Component host, IEnumerator steps)
    {
        Host = host;
        nested.Push(steps);
    }

    public bool IsDone { get; private set; }

    internal bool IsWorkPending => !IsDone && wait is Wait.Work { IsDone: false };

    public void Stop()
    {
        IsDone = true;
        nested.Clear();
    }

    internal void Step()
    {
        if (IsDone || wait is { IsDone: false })
            return;
        wait = null;
        WaitsForEndOfFrame = false;
        try
        {
            Advance();
        }
        catch (Exception e)
        {
            Stop();
            Log.Fault(e, Host, "Routine");
        }
    }

    private void Advance()
    {
        while (!IsDone && nested.Count > 0)
        {
            IEnumerator top = nested.Peek();
            if (!top.MoveNext())
            {
                if (nested.Count > 0 && nested.Peek() == top)
                    nested.Pop();
                continue;
            }
            switch (top.Current)
            {
                case IEnumerator inner:
                    // A nested iterator starts in the same frame, so that waiting for it costs no extra frame.
                    nested.Push(inner);
                    continue;
                case IWaitable { IsDone: true }:
                    continue;
                case IWaitable waitable:
                    wait = waitable;
                    return;
                case { } mark when mark == Wait.EndOfFrame:
                    WaitsForEndOfFrame = true;
                    return;
                default:
                    return;
            }
        }
        IsDone = true;
    }
}

/// <summary>All running routines. The frame loop advances them after the updates.</summary>
internal static class Routines
{
    private static readonly List<Routine> running = [];

    internal static bool IsWorkPending => running.Exists(static routine => routine.IsWorkPending);

    internal static Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        if (!host.GameObject.IsActive)
        {
            Log.Warning($"[Routine] {host.GameObject.Path} is inactive, its routine does not start.", host);
            routine.Stop();
            return routine;
        }
        routine.Step();
        if (!routine.IsDone)
            running.Add(routine);
        return routine;
    }

    internal static void StepAll(bool atEndOfFrame)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
            if (running[i].WaitsForEndOfFrame == atEndOfFrame)
                running[i].Step();
        int kept = 0;
        for (int i = 0; i < running.Count; i++)
            if (!running[i].IsDone)
                running[kept++] = running[i];
        running.RemoveRange(kept, running.Count - kept);
    }

    internal static void StopAll(Component host)
    {
        for (int i = 0; i < running.Count; i++)
            if (running[i].Host == host)
                running[i].Stop();
    }

    internal static void StopAllOn(GameObject host)
    {
        for (int i = 0; i < running.Count; i++)
            if (running[i].Host.GameObject == host)
                running[i].Stop();
    }
}
