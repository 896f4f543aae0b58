namespace Lantern;

/// <summary>
/// Counts the changes that may alter what is drawn or hit and in which order: objects being added, removed, moved in the tree or sorted
/// differently. Lists built from the tree stay valid until the number changes.
/// </summary>
public static class TreeVersion
{
    public static int Current { get; private set; }

    public static void Bump() => Current++;

    /// <summary>
    /// Records a change at this object and all its parents, so that a list built from one part of the tree is rebuilt only for changes
    /// there.
    /// </summary>
    public static void Bump(GameObject place)
    {
        Current++;
        for (Transform? t = place.Transform; t != null; t = t.Parent)
            t.GameObject.ChangedAt = Current;
    }

    /// <summary>Sets a field that the drawing order depends on, and records a change if the value is new.</summary>
    public static void Set<T>(ref T field, T value, GameObject place)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Bump(place);
    }
}
