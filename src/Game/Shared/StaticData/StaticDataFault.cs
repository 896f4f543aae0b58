namespace Tolvane.StaticData;

/// <summary>
/// An error in the static data. The culprit is the ID of the faulty record, by which the content build finds it in the source files.
/// </summary>
public sealed class StaticDataFault(string culprit, string message) : Exception(message)
{
    public string Culprit { get; } = culprit;
}
