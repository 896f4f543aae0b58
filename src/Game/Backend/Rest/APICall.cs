namespace Tolvane;

/// <summary>The outcome of a call: an error text, none on success, and what the backend sent.</summary>
public delegate void ApiDoneCallback(string? error, Dictionary<string, object?>? reply);

/// <summary>One call of a backend function. What it asks for besides its payload has the usual values.</summary>
public sealed class APICall(string functionName, Dictionary<string, object?>? payload, ApiDoneCallback doneCallback)
{
    public string functionName { get; internal set; } = functionName;

    /// <summary>What the envelope adds for the way stands in here too.</summary>
    public Dictionary<string, object?> payload { get; } = payload ?? [];

    public ApiDoneCallback doneCallback { get; } = doneCallback;

    public string relativeUrl { get; init; } = "/api/";

    /// <summary>Brings the payload up to date right before each time it is sent.</summary>
    public Action<Dictionary<string, object?>>? readyToProcessAddPayload { get; init; }

    /// <summary>An expired token is renewed once, and the call sent again.</summary>
    public bool reqTokenOnError { get; init; } = true;

    public bool isLoadingIcon { get; init; }

    /// <summary>A call that comes every few seconds leaves no lines in the log, and may be answered with nothing.</summary>
    public bool isVerbose { get; init; } = true;

    public TolRestAPI.Mode mode { get; init; } = TolRestAPI.Mode.Parallel;

    /// <summary>The save's lock goes along, and the one that comes back is taken over.</summary>
    public bool isTollock { get; init; }

    /// <summary>Tries after which the call gives up; -1 never.</summary>
    public int maxRetryTimes { get; init; } = -1;

    public float minTimeout { get; init; }

    public bool isProcessing { get; internal set; }

    /// <summary>Where the last attempt went.</summary>
    public string? backendUrl { get; internal set; }
}
