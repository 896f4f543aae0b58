using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The spaces in which a rectangle of the screen can be told.</summary>
public enum UISpace { Local = 0, World = 1, Canvas = 2, Screen = 3, Viewport = 4 }

/// <summary>Makes things of the screen and fits them to things of the world.</summary>
public static class UIUtil
{
    /// <summary>A copy of a template under a parent. Without one it goes under the root of the present scene.</summary>
    public static T CreateUI<T>(T template, Transform? parent = null) where T : Component
    {
        T copy = GameObject.Instantiate(template);
        Place(copy.Transform, parent);
        return copy;
    }

    private static void Place(Transform copy, Transform? parent)
    {
        if (parent != null)
            copy.SetParent(parent, keepWorldPosition: false);
        else if (TolSceneManager.GetSceneRootObject() is { } root)
            copy.SetParent(root.Transform);
    }
}
