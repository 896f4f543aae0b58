namespace Tolvane;

/// <summary>Errors whose names the client and the backend use as error texts.</summary>
public enum APIError { NO_CONNECTION = 0, CONNECTION_TIME_OUT = 1, JWT_EXPIRED = 2, ConditionalUpdateError = 3 }

/// <summary>Error codes of the backend that the client reacts to.</summary>
public static class ErrorCodes
{
    public const string ERR_BAD_ACCOUNT_MUST_RESET = nameof(ERR_BAD_ACCOUNT_MUST_RESET);
}

/// <summary>Classifies error texts, and offers backend calls as tasks.</summary>
public static class TolRestApiUtil
{
    /// <summary>Error text for a reply that can't be parsed, mostly because the connection broke halfway.</summary>
    internal const string UnreadableReply = "[TolRestAPI] RestAPIWithTimeout: Error Parsing Result";

    public static bool isConnectionTimeOut(string? err) => err == nameof(APIError.CONNECTION_TIME_OUT);

    public static bool isNoSuchHostKnown(string? err) => Has(err, "No such host is known");

    public static bool isNoRouteToHost(string? err) => Has(err, "No route to host");

    public static bool isCouldNotResolveHost(string? err) => Has(err, "Could not resolve host");

    public static bool isNoConnection(string? err) =>
        Has(err, nameof(APIError.NO_CONNECTION)) || Has(err, "No connection could be made because the target machine actively refused it.");

    public static bool isAborted(string? err) => err?.Contains("connection was aborted", StringComparison.OrdinalIgnoreCase) == true;

    public static bool isConnectionInterrupted(string? err) => Has(err, UnreadableReply);

    public static bool isJWTExpired(string? err) => Has(err, nameof(APIError.JWT_EXPIRED));

    public static bool isConditionalCheckFailedException(string? err) => Has(err, "ConditionalCheckFailedException");

    /// <summary>Whether the backend has refused the call as too large.</summary>
    internal static bool IsTooLong(string? err) => Has(err, "error code 413");

    public static bool isBuildPassMismatch(string? err) => Has(err, "BUILD_PASS_MISMATCH");

    /// <summary>Whether the network failed, so that the same call may succeed later.</summary>
    public static bool isInternetProblem(string? err) => isConnectionTimeOut(err) || isNoSuchHostKnown(err) || isNoConnection(err)
        || isNoRouteToHost(err) || isConnectionInterrupted(err) || isCouldNotResolveHost(err) || isAborted(err);

    /// <summary>
    /// Calls a backend function as a task. Its result is the reply, or null after an error, which has been handled by then.
    /// </summary>
    public static Task<Dictionary<string, object?>?> InvokeRestAPITask(
        string lambdaFuncName, Dictionary<string, object?>? lambdaParams, bool reqTokenOnError = true, bool isLoadingIcon = true,
        TolRestAPI.Mode mode = TolRestAPI.Mode.Queue)
    {
        var done = new TaskCompletionSource<Dictionary<string, object?>?>();
        TolRestAPI.instance.InvokeRestAPI(new APICall(lambdaFuncName, lambdaParams, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
                TolRestAPI.HandleTypicalErrors(error);
            done.SetResult(TolRestAPI.IsValidErr(error) ? null : reply);
        })
        { reqTokenOnError = reqTokenOnError, isLoadingIcon = isLoadingIcon, mode = mode });
        return done.Task;
    }

    internal static bool Has(string? error, string text) => error?.Contains(text, StringComparison.Ordinal) == true;
}
