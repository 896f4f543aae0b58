using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The coordinate spaces for UI rectangles.</summary>
public enum UISpace { Local = 0, World = 1, Canvas = 2, Screen = 3, Viewport = 4 }

/// <summary>Creates UI objects, and fits them to objects in the world.</summary>
public static class UIUtil
{
    /// <summary>Creates a copy of a template, under a parent or else under the root of the current scene.</summary>
    public static T CreateUI<T>(T template, Transform? parent = null) where T : Component
    {
        T copy = GameObject.Instantiate(template);
        Place(copy.Transform, parent);
        return copy;
    }

    public static GameObject CreateUI(GameObject template, Transform? parent = null)
    {
        GameObject copy = GameObject.Instantiate(template);
        Place(copy.Transform, parent);
        return copy;
    }

    public static T? CreateUI<T>(TolAssetPrefab? prefab, Transform? parent = null) where T : Component =>
        prefab?.GetPrefab<T>() is { } template ? CreateUI(template, parent) : null;

    /// <summary>Places a rectangle over the part of the world between two points.</summary>
    public static void MatchRectTransformToBounds(RectTransform rect, Vector2 topRight, Vector2 bottomLeft, Camera? camera = null)
    {
        if (rect == null)
            throw new ArgumentNullException(nameof(rect), "Invalid RectTransform");
        camera ??= Camera.Main;
        if (camera == null)
            return;
        rect.Position = new Vector3((topRight + bottomLeft) / 2, 0);
        Vector2 size = rect.ScreenToLocalPoint(null, camera.WorldToScreen(new Vector3(topRight, 0)))
            - rect.ScreenToLocalPoint(null, camera.WorldToScreen(new Vector3(bottomLeft, 0)));
        rect.SetSize(size);
    }

    public static Vector2 GetRectTransformWorldSize(RectTransform rect, Canvas? canvas = null, Camera? camera = null)
    {
        canvas ??= rect.GetCanvas();
        if (canvas == null)
            Log.Error("Canvas is null", rect);
        return canvas == null
            ? Vector2.Zero
            : new Vector2(canvas.CanvasToWorldDistance(rect.Size.X, camera), canvas.CanvasToWorldDistance(rect.Size.Y, camera));
    }

    /// <summary>Destroys the UI object as soon as the target is destroyed, or at once if the target doesn't exist.</summary>
    public static void SetUIDestroyWithGameObject(GameObject uiObject, GameObject? targetObject)
    {
        if (targetObject.IsAlive())
            uiObject.AddComponent<DestroyWithTarget>().target = targetObject;
        else
            GameObject.Destroy(uiObject);
    }

    private static void Place(Transform copy, Transform? parent)
    {
        if (parent != null)
            copy.SetParent(parent, keepWorldPosition: false);
        else if (copy.GetComponent<TolSceneDoNotReparent>() == null && TolSceneManager.GetSceneRootObject() is { } root)
            copy.SetParent(root.Transform);
    }
}
