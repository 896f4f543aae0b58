namespace Tolvane;

/// <summary>Receives the result of a call: an error text (null after a success) and the backend's reply.</summary>
public delegate void ApiDoneCallback(string? error, Dictionary<string, object?>? reply);

/// <summary>One call of a backend function. Everything but name, payload and callback has a default.</summary>
public sealed class APICall(string functionName, Dictionary<string, object?>? payload, ApiDoneCallback doneCallback)
{
    public string functionName { get; internal set; } = functionName;

    /// <summary>The data to send. Credentials and other common fields are added to it before each attempt.</summary>
    public Dictionary<string, object?> payload { get; } = payload ?? [];

    public ApiDoneCallback doneCallback { get; } = doneCallback;

    public string relativeUrl { get; init; } = "/api/";

    /// <summary>Updates the payload before each attempt.</summary>
    public Action<Dictionary<string, object?>>? readyToProcessAddPayload { get; init; }

    /// <summary>Whether to sign in again and repeat the call once if the token has expired.</summary>
    public bool reqTokenOnError { get; init; } = true;

    public bool isLoadingIcon { get; init; }

    /// <summary>
    /// Whether to log the call, and to treat an empty reply as an error. False for calls that are repeated every few seconds.
    /// </summary>
    public bool isVerbose { get; init; } = true;

    public TolRestAPI.Mode mode { get; init; } = TolRestAPI.Mode.Parallel;

    /// <summary>Whether to send the save's version number along, and take over the one in the reply.</summary>
    public bool isTollock { get; init; }

    /// <summary>The call fails after this many retries or a few more. Below 1, it is retried without limit.</summary>
    public int maxRetryTimes { get; init; } = -1;

    public float minTimeout { get; init; }

    public bool isProcessing { get; internal set; }

    /// <summary>URL of the backend that the last attempt went to.</summary>
    public string? backendUrl { get; internal set; }
}
