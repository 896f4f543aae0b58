namespace Tolvane.StaticData;

/// <summary>Something wrong in the data, and the id in it by which the place can be found in the sources.</summary>
public sealed class StaticDataFault(string culprit, string message) : Exception(message)
{
    public string Culprit { get; } = culprit;
}
