namespace Lantern;

/// <summary>
/// Marks a non-public field that templates can set and that is copied when an object is cloned. For public fields this is the default;
/// <see cref="RuntimeOnlyAttribute"/> excludes them.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConfiguredAttribute : Attribute;

/// <summary>
/// Marks a public field, or all fields of a type, as run-time state: templates can't set it, and it isn't copied when an object is cloned.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Struct | AttributeTargets.Class)]
public sealed class RuntimeOnlyAttribute : Attribute;

/// <summary>
/// Marks a field that templates may leave empty on purpose. The game's option <c>--check</c> reports all other empty fields.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MayBeMissingAttribute : Attribute;

/// <summary>
/// Marks a field that contains a control, and names the method that the control's signal calls. Only needed if the method isn't named after
/// the field, for example because several controls call it.
/// </summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class CallsAttribute(string method, string signal = "onClick") : Attribute
{
    public string Method => method;

    public string Signal => signal;
}
