using Lantern;

namespace Tolvane.UI;

internal static class Unloading
{
    /// <summary>Lets every part of an object go, not those of its children.</summary>
    internal static void UnloadAll(GameObject target)
    {
        List<IUnloadable> parts = ListPool<IUnloadable>.Get();
        target.GetComponents(parts);
        foreach (IUnloadable part in parts)
            part.Unload();
        ListPool<IUnloadable>.Release(parts);
    }
}
