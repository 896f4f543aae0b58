namespace Tolvane.StaticData;

/// <summary>
/// The texts in this member are ids of records in that catalogue, or terms. The content build finds those that lead nowhere.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RefersAttribute(Type model) : Attribute
{
    public Type Model { get; } = model;
}
