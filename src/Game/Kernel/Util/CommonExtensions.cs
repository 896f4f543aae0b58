using System.Reflection;
using Lantern;
using DescriptionAttribute = System.ComponentModel.DescriptionAttribute;

namespace Tolvane;

public static class CommonExtensions
{
    /// <summary>The text of a member's description mark; null without one.</summary>
    public static string? GetDescription(this Enum objectValue) =>
        objectValue.GetType().GetField(objectValue.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description;

    public static T GetOrAddComponent<T>(this GameObject go) where T : Component, new() => go.GetComponent<T>() ?? go.AddComponent<T>();

    /// <summary>Moves an object with all below it to a layer. Those on an ignored layer stay there, what is below them moves.</summary>
    public static void SetLayerInHierarchy(this GameObject gameObject, int layer, params ReadOnlySpan<int> ignoreLayers)
    {
        if (!ignoreLayers.Contains(gameObject.Layer))
            gameObject.Layer = layer;
        foreach (Transform child in gameObject.Transform.Children)
            child.GameObject.SetLayerInHierarchy(layer, ignoreLayers);
    }
}
