namespace Lantern;

/// <summary>
/// Marks a non-public field that templates may set and copies carry over. Public fields are configured by themselves,
/// unless they are marked with <see cref="RuntimeOnlyAttribute"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConfiguredAttribute : Attribute;

/// <summary>
/// Marks a public field, or all fields of a type, that belong to the running object: templates can't set them and copies start without
/// them.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Struct | AttributeTargets.Class)]
public sealed class RuntimeOnlyAttribute : Attribute;

/// <summary>Marks a field that templates may leave empty on purpose. Others that nobody fills are named by the program's check.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MayBeMissingAttribute : Attribute;

/// <summary>Names the method that hears a control, or the controls of several fields, where its name alone would not say it.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class CallsAttribute(string method, string signal = "onClick") : Attribute
{
    public string Method => method;

    public string Signal => signal;
}
