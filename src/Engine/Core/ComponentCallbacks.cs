/*
 * Works out by reflection, once per component class, which frame callbacks differ from the base
 * class. Of returns the cached answer, so FrameLoop can put a component only in the lists it
 * needs.
 */
using System.Reflection;

namespace Lantern;

/// <summary>Which per-frame callbacks a component class overrides. Only those are called.</summary>
internal sealed class ComponentCallbacks
{
    private static readonly Dictionary<Type, ComponentCallbacks> known = [];

    internal readonly bool HasFirstFrame, HasEachFrame, HasLateFrame, HasValuesAnimated;

    private ComponentCallbacks(Type type)
    {
        HasFirstFrame = IsOverridden(type, nameof(Component.FirstFrame));
        HasEachFrame = IsOverridden(type, nameof(Component.EachFrame));
        HasLateFrame = IsOverridden(type, nameof(Component.LateFrame));
        HasValuesAnimated = IsOverridden(type, nameof(Component.ValuesAnimated));
    }

    internal static ComponentCallbacks Of(Type type)
    {
        if (!known.TryGetValue(type, out ComponentCallbacks? moments))
            known[type] = moments = new ComponentCallbacks(type);
        return moments;
    }

    /// <summary>
    /// GetMethod finds the most derived parameterless version, so DeclaringType is Component only
    /// when no subclass overrides it. An override inherited from an intermediate class counts too.
    /// </summary>
    private static bool IsOverridden(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)?.DeclaringType
            != typeof(Component);
}
