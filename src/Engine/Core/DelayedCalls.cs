/*
 * Holds two lists of work stamped with a due time on Clock.Time, which FrameLoop scans once per
 * frame. Delayed calls run after the updates; destruction comes after the end-of-frame routines,
 * so objects stay usable until then.
 */
namespace Lantern;

/// <summary>The calls that components have scheduled with <see cref="Component.CallLater"/>.</summary>
internal static class DelayedCalls
{
    private record struct Entry(Component Host, Action Operation, double Time);

    private static readonly List<Entry> entries = [];

    internal static void Add(Component host, Action operation, float seconds) =>
        entries.Add(new Entry(host, operation, Clock.Time + seconds));

    /// <summary>
    /// Delegates are equal if target and method match, so a newly created delegate for the same
    /// method cancels too.
    /// </summary>
    internal static void Cancel(Component host, Action operation) =>
        entries.RemoveAll(e => e.Host == host && e.Operation == operation);

    internal static void RunDue()
    {
        for (int i = 0; i < entries.Count; i++)
        {
            Entry entry = entries[i];
            // Entries of a destroyed host pass this test early, to be dropped below without a
            // call.
            if (entry.Time > Clock.Time && !entry.Host.IsDestroyed)
                continue;
            // Stepping back keeps the next entry from being skipped: after removing index 2, the
            // old 3 is visited as 2.
            entries.RemoveAt(i--);
            if (entry.Host.IsDestroyed)
                continue;
            try { entry.Operation(); }
            catch (Exception e) { Log.Fault(e, entry.Host, "CallLater"); }
        }
    }
}

/// <summary>The objects and components that are to be destroyed, at the end of the frame or after a delay.</summary>
internal static class DestroyQueue
{
    private record struct Entry(EngineObject Target, double Time);

    private static readonly List<Entry> entries = [];

    internal static void Add(EngineObject? target, float afterSeconds)
    {
        if (target.IsAlive())
            entries.Add(new Entry(target, Clock.Time + afterSeconds));
    }

    internal static void Run()
    {
        for (int i = 0; i < entries.Count; i++)
        {
            Entry entry = entries[i];
            // A delay of 0 is due at once, as its time isn't greater than the clock's.
            if (entry.Time > Clock.Time)
                continue;
            entries.RemoveAt(i--);
            if (entry.Target is GameObject target)
                target.DestroyNow();
            else if (entry.Target is Component component)
                component.GameObject.DestroyNow(component);
        }
    }
}
