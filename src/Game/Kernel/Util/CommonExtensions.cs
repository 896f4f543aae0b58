using System.Reflection;
using Lantern;
using DescriptionAttribute = System.ComponentModel.DescriptionAttribute;

namespace Tolvane.Util;

public static class CommonExtensions
{
    /// <summary>The text of a member's description mark; null without one.</summary>
    public static string? GetDescription(this Enum objectValue) =>
        objectValue.GetType().GetField(objectValue.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description;

    public static T GetOrAddComponent<T>(this GameObject go) where T : Component, new() => go.GetComponent<T>() ?? go.AddComponent<T>();

    public static T GetOrAddComponent<T>(this Component comp) where T : Component, new() => comp.GameObject.GetOrAddComponent<T>();

    /// <summary>Moves an object with all below it to a layer. Those on an ignored layer stay there, what is below them moves.</summary>
    public static void SetLayerInHierarchy(this GameObject gameObject, int layer, params ReadOnlySpan<int> ignoreLayers)
    {
        if (!ignoreLayers.Contains(gameObject.Layer))
            gameObject.Layer = layer;
        foreach (Transform child in gameObject.Transform.Children)
            child.GameObject.SetLayerInHierarchy(layer, ignoreLayers);
    }

    /// <summary>Where a sprite lies in its texture, in fractions of its size; the whole texture for none.</summary>
    public static Rect GetUVOnAtlas(this Sprite? sprite) =>
        sprite == null ? new Rect(0, 0, 1, 1) : new Rect(sprite.UvMin.X, sprite.UvMin.Y, sprite.UvMax.X - sprite.UvMin.X, sprite.UvMax.Y - sprite.UvMin.Y);
}
