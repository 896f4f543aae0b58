namespace Tolvane.StaticData;

/// <summary>
/// Marks a member whose texts are ids of records in <see cref="Model"/>, or terms of the localisation table. The content build reports
/// those that don't exist.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RefersAttribute(Type model) : Attribute
{
    public Type Model { get; } = model;
}
