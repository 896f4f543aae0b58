using System.Diagnostics;
using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane.UI;

/// <summary>
/// Gets ready for the panels' first openings while somebody looks at the garden, a little in each frame: left to the one frame in
/// which a panel opens, all this makes it stutter.
/// </summary>
public static class PanelsAhead
{
    private static readonly TimeSpan most = TimeSpan.FromMilliseconds(1.5);

    private static Queue<string>? templates;

    public static void Begin() => FrameLoop.AddSystem(FramePhase.Draw, GoOn);

    private static void GoOn()
    {
        if (MetaManager.instance is not { IsInFirstScene: true } || InputState.IsHeld(0))
            return;
        if (templates == null)
        {
            MethodMemory.Recall();
            // They stay in memory, some 20 KB each.
            templates = new Queue<string>(TolAssetBundle.IsLowMemory() ? [] : Templates.Paths().Where(static p => !p.StartsWith("scenes/", StringComparison.Ordinal)));
            return;
        }
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < most;)
        {
            if (!templates.TryDequeue(out string? path))
            {
                FrameLoop.RemoveSystem(FramePhase.Draw, GoOn);
                return;
            }
            Templates.ReadAhead(path);
        }
    }
}
