namespace Tolvane;

/// <summary>Leaves a public member out of saves, or all members of a type: they are built anew with every run.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NotStoredAttribute : Attribute;

/// <summary>Takes a private member into saves.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;

/// <summary>Allows a class to be named in a file where any object may stand. Subclasses of a declared type need no mark.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class StoredTypeAttribute : Attribute;
