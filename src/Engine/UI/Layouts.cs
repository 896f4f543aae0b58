namespace Lantern;

/// <summary>
/// Updates the layout groups whose content has changed, once a frame. Inner groups come first, since the size of the outer ones depends on
/// theirs.
/// </summary>
public static class Layouts
{
    private static readonly HashSet<LayoutGroup> marked = [];
    private static readonly List<LayoutGroup> batch = [];

    static Layouts() => FrameLoop.AddSystem(FramePhase.Layout, Run);

    internal static bool IsRunning { get; private set; }

    /// <summary>
    /// Marks the outermost layout group around an object whose size has changed. It is laid out before the next drawing, with all groups in
    /// it.
    /// </summary>
    public static void Mark(Transform from)
    {
        LayoutGroup? outermost = null;
        for (Transform? t = from; t != null; t = t.Parent)
        {
            LayoutGroup? group = t.GameObject.GetComponent<LayoutGroup>();
            if (group != null)
                outermost = group;
            else if (t != from)
                break;
        }
        if (outermost != null)
            marked.Add(outermost);
    }

    /// <summary>
    /// Lays out all groups that were marked by <see cref="Mark"/>. Called each frame, and by code that changes content and needs its new
    /// size immediately.
    /// </summary>
    public static void Run()
    {
        // Laying out a group may resize texts, which marks further groups to be laid out: a few rounds settle that.
        for (int round = 0; round < 3 && marked.Count > 0; round++)
        {
            batch.AddRange(marked);
            marked.Clear();
            foreach (LayoutGroup group in batch)
                if (group.IsActiveAndEnabled)
                    Rebuild(group);
            batch.Clear();
        }
    }

    private static void Rebuild(LayoutGroup group)
    {
        IsRunning = true;
        try { group.Rebuild(); }
        catch (Exception e) { Log.Fault(e, group, "Layout"); }
        finally { IsRunning = false; }
    }
}
