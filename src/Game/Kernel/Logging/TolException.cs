namespace Tolvane;

/// <summary>An exception whose stack trace was recorded elsewhere and is passed in as text.</summary>
public class TolException(string message, string tolStackTrace) : Exception(message)
{
    public string tolStackTrace { get; } = tolStackTrace;

    public override string StackTrace => tolStackTrace;
}

/// <summary>A logged error, passed to the crash reporter as an exception.</summary>
public class TolLoggedErrorException(string message, string engineStackTrace) : Exception(message)
{
    public string engineStackTrace { get; } = engineStackTrace;

    public override string StackTrace => engineStackTrace;
}
