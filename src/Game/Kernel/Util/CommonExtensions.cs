using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using Lantern;
using DescriptionAttribute = System.ComponentModel.DescriptionAttribute;

namespace Tolvane.Util;

public static class CommonExtensions
{
    /// <summary>Returns the text of an enum member's [Description]; null without one.</summary>
    public static string? GetDescription(this Enum objectValue) =>
        objectValue.GetType().GetField(objectValue.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description;

    /// <summary>Returns the names from the root object down to this one, joined by "/".</summary>
    public static string? GetFullPath(this GameObject? go) =>
        go?.Transform.Parent is { } parent ? $"{parent.GameObject.GetFullPath()}/{go.Name}" : go?.Name;

    [return: NotNullIfNotNull(nameof(go))]
    public static T? GetOrAddComponent<T>(this GameObject? go) where T : Component, new() => go?.GetComponent<T>() ?? go?.AddComponent<T>();

    [return: NotNullIfNotNull(nameof(comp))]
    public static T? GetOrAddComponent<T>(this Component? comp) where T : Component, new() => comp?.GameObject.GetOrAddComponent<T>();

    /// <summary>Returns the component of the object itself, or else of its nearest parent that has one.</summary>
    public static T? GetComponentInParentRecursive<T>(this Transform transform) where T : class => transform.GetComponentInParent<T>();

    /// <summary>
    /// Copies fields and properties from a component of exactly the same class and returns the changed component; null if the classes
    /// differ. Members of the Component base class are not copied.
    /// </summary>
    public static T? CopyValues<T>(this Component comp, T copyFrom, bool includeInherited) where T : Component
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        if (comp.GetType() != copyFrom.GetType())
            return null;
        Type? end = includeInherited ? typeof(Component) : comp.GetType().BaseType;
        for (Type type = comp.GetType(); type != end; type = type.BaseType!)
        {
            foreach (PropertyInfo property in type.GetProperties(Own).Where(static p => p.CanWrite))
            {
                try { property.SetValue(comp, property.GetValue(copyFrom)); }
                catch (Exception e) when (e is TargetInvocationException or ArgumentException or TargetParameterCountException) { }
            }
            foreach (FieldInfo field in type.GetFields(Own))
                field.SetValue(comp, field.GetValue(copyFrom));
        }
        return (T)comp;
    }

    /// <summary>
    /// Moves an object and its descendants to a layer. Objects on one of the ignored layers stay there, but their children are moved.
    /// </summary>
    public static void SetLayerInHierarchy(this GameObject gameObject, int layer, params List<int> ignoreLayers)
    {
        if (!ignoreLayers.Contains(gameObject.Layer))
            gameObject.Layer = layer;
        foreach (Transform child in gameObject.Transform.Children)
            child.GameObject.SetLayerInHierarchy(layer, ignoreLayers);
    }

    /// <summary>
    /// Returns the area of a sprite in its texture, in texture coordinates (0 to 1); for null, the area of the whole texture.
    /// </summary>
    public static Rect GetUVOnAtlas(this Sprite? sprite) =>
        sprite == null
            ? new Rect(0, 0, 1, 1)
            : new Rect(sprite.UvMin.X, sprite.UvMin.Y, sprite.UvMax.X - sprite.UvMin.X, sprite.UvMax.Y - sprite.UvMin.Y);
}
