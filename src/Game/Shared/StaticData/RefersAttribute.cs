namespace Tolvane.StaticData;

/// <summary>
/// Marks a member that refers to records in <see cref="Model"/> by their ids, or to texts in the localisation table by their terms. The
/// content build reports references to something that doesn't exist.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RefersAttribute(Type model) : Attribute
{
    public Type Model { get; } = model;
}
