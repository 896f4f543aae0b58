namespace Lantern;

/// <summary>
/// Marks a non-public field that templates may set and copies carry over. Public fields are configured by themselves,
/// unless they are marked with <see cref="RuntimeOnlyAttribute"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConfiguredAttribute : Attribute;

/// <summary>Marks a public field that belongs to the running object: templates can't set it and copies start without it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RuntimeOnlyAttribute : Attribute;
