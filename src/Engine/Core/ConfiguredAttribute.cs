namespace Lantern;

/// <summary>
/// Marks a non-public field that templates may set and copies carry over. Public fields need no mark; <see cref="RuntimeOnlyAttribute"/>
/// excludes them.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConfiguredAttribute : Attribute;

/// <summary>Marks a public field, or all fields of a type, as run-time state: templates can't set it and copies start without it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Struct | AttributeTargets.Class)]
public sealed class RuntimeOnlyAttribute : Attribute;

/// <summary>Marks a field that templates may leave empty on purpose. <c>--check</c> reports all other fields that stay empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MayBeMissingAttribute : Attribute;

/// <summary>
/// Names the method that listens to a control. Needed for a method that isn't named after the control's field, or that listens to several
/// controls.
/// </summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class CallsAttribute(string method, string signal = "onClick") : Attribute
{
    public string Method => method;

    public string Signal => signal;
}
