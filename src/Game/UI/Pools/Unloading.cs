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

    /// <summary>Lets go of a part. A place's own stays with it and is answered; one that rules made for it leaves the screen.</summary>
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

    /// <summary>Ends what somebody made for a while: it lets go of what it holds, and leaves the screen.</summary>
    internal static void Discard<T>(T? made) where T : Component, IUnloadable
    {
        if (!made.IsAlive())
            return;
        made.Unload();
        GameObject.Destroy(made.GameObject);
    }
}
