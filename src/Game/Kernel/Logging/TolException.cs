namespace Tolvane;

/// <summary>An error that brings the stack text of another place along.</summary>
public class TolException(string message, string tolStackTrace) : Exception(message)
{
    public string tolStackTrace { get; } = tolStackTrace;

    public override string StackTrace => tolStackTrace;
}

/// <summary>A line of the log that was an error, as the crash reporter gets it.</summary>
public class TolLoggedErrorException(string message, string engineStackTrace) : Exception(message)
{
    public string engineStackTrace { get; } = engineStackTrace;

    public override string StackTrace => engineStackTrace;
}
