namespace Tolvane;

/// <summary>Excludes a public member, or all members of a type, from saves. Excluded members are recreated in each run.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NotStoredAttribute : Attribute;

/// <summary>Includes a private field in saves. Has no effect on properties.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;

/// <summary>
/// Allows a class to be stored in members declared as object. Subclasses of a member's declared type don't need this attribute.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class StoredTypeAttribute : Attribute;
