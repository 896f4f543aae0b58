namespace Tolvane.StaticData;

/// <summary>An error in the data, with the id by which its place in the sources can be found.</summary>
public sealed class StaticDataFault(string culprit, string message) : Exception(message)
{
    public string Culprit { get; } = culprit;
}
