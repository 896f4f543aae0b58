using Lantern;

namespace Tolvane.UI;

internal static class Unloading
{
    /// <summary>Unloads all components of an object, but not those of its children.</summary>
    internal static void UnloadAll(GameObject target)
    {
        List<IUnloadable> parts = ListPool<IUnloadable>.Get();
        target.GetComponents(parts);
        foreach (IUnloadable part in parts)
            part.Unload();
        ListPool<IUnloadable>.Release(parts);
    }

    /// <summary>
    /// Unloads a part of a view. Returns the part if it is a child object of the view. If not, the logic module has created it: destroys it
    /// and returns null.
    /// </summary>
    internal static T? End<T>(T? part, Component place) where T : Component, IUnloadable
    {
        if (part?.Transform.IsChildOf(place.Transform) != true)
        {
            Discard(part);
            return null;
        }
        part.Unload();
        return part;
    }

    /// <summary>Unloads an object that was created for a limited time, and destroys it.</summary>
    internal static void Discard<T>(T? made) where T : Component, IUnloadable
    {
        if (!made.IsAlive())
            return;
        made.Unload();
        GameObject.Destroy(made.GameObject);
    }
}
