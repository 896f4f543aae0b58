using System.Diagnostics;
using Lantern;
using Tolvane.AssetBundle;
using Tolvane.Merrowdale.View;

namespace Tolvane.UI;

/// <summary>
/// Preloads panels while the player looks at the garden, a little in each frame. If all this were done in the frame in which a panel first
/// opens, the game would stutter.
/// </summary>
public static class PanelPreloader
{
    /// <summary>
    /// Number of allocated bytes after which garbage is collected in the next quiet moment. Otherwise the runtime would collect it later,
    /// most often while a panel is being created.
    /// </summary>
    private const long Worthwhile = 2 << 20;

    private const double QuietSec = 1;

    private static readonly TimeSpan most = TimeSpan.FromMilliseconds(1.5);

    private static readonly List<RuledGridScroller> lists = [];
    private static Queue<string>? templates;
    private static long allocated;
    private static int collections;

    public static void Begin() => FrameLoop.AddSystem(FramePhase.Draw, GoOn);

    private static void GoOn()
    {
        if (MetaManager.instance is not { IsInFirstScene: true } || InputState.IsHeld(0))
            return;
        if (templates == null)
        {
            JitWarmUp.Recall();
            // Preload no panels if memory is low, since their templates stay in memory.
            templates = new Queue<string>(TolAssetBundle.IsLowMemory()
                ? []
                : Templates.Paths().Where(static p => !p.StartsWith("scenes/", StringComparison.Ordinal)));
        }
        else if (templates.Count > 0)
        {
            for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < most && templates.TryDequeue(out string? path);)
                Learn(path);
            // The 0 makes CollectWhenQuiet collect garbage at the next quiet moment, even if little was allocated since. This moves the
            // templates, which stay in memory, to an older generation, which is collected less often.
            (collections, allocated) = (GC.CollectionCount(1), 0);
        }
        else
        {
            CollectWhenQuiet();
        }
    }

    private static void Learn(string path)
    {
        Templates.ReadAhead(path);
        Templates.Load(path)?.GetComponentsInChildren(lists, includeInactive: true);
        foreach (RuledGridScroller list in lists)
            list.LearnRules();
        lists.Clear();
    }

    private static void CollectWhenQuiet()
    {
        long now = GC.GetAllocatedBytesForCurrentThread();
        if (GC.CollectionCount(1) != collections)
            (collections, allocated) = (GC.CollectionCount(1), now);
        else if (now - allocated > Worthwhile && Clock.UnscaledTime - InputState.LastAt > QuietSec)
            GC.Collect(1, GCCollectionMode.Default, blocking: false);
    }
}
