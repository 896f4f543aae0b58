/*
 * Keeps one set of override flags per component class, filled on the first call of Of and reused
 * afterwards, since a class's methods don't change at run time.
 */
using System.Reflection;

namespace Lantern;

/// <summary>Which per-frame callbacks a component class overrides. Only those are called.</summary>
internal sealed class ComponentMoments
{
    private static readonly Dictionary<Type, ComponentMoments> known = [];

    internal readonly bool HasFirstFrame, HasEachFrame, HasLateFrame, HasValuesAnimated;

    private ComponentMoments(Type type)
    {
        HasFirstFrame = IsOverridden(type, nameof(Component.FirstFrame));
        HasEachFrame = IsOverridden(type, nameof(Component.EachFrame));
        HasLateFrame = IsOverridden(type, nameof(Component.LateFrame));
        HasValuesAnimated = IsOverridden(type, nameof(Component.ValuesAnimated));
    }

    internal static ComponentMoments Of(Type type)
    {
        if (!known.TryGetValue(type, out ComponentMoments? moments))
            known[type] = moments = new ComponentMoments(type);
        return moments;
    }

    /// <summary>
    /// Compares where the method found was declared: Component itself means nobody overrode it.
    /// Type.EmptyTypes selects the overload without parameters, and a lookup that finds nothing
    /// gives null, which counts as overridden.
    /// </summary>
    private static bool IsOverridden(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)?.DeclaringType
            != typeof(Component);
}
