namespace Lantern;

/// <summary>
/// Counts the changes that may alter what is drawn or hit and in which order: objects coming, going, moving in the tree or
/// changing their sorting. Lists built from the tree are kept until the number differs.
/// </summary>
public static class TreeVersion
{
    public static int Current { get; private set; }

    public static void Bump() => Current++;

    /// <summary>
    /// Something changed there. All that stands above notes it, so that whoever keeps a list of a part of the tree knows whether it still
    /// holds.
    /// </summary>
    public static void Bump(GameObject place)
    {
        Current++;
        for (Transform? t = place.Transform; t != null; t = t.Parent)
            t.GameObject.ChangedAt = Current;
    }

    /// <summary>Sets something that the order of drawing depends on.</summary>
    public static void Set<T>(ref T field, T value, GameObject place)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Bump(place);
    }
}
