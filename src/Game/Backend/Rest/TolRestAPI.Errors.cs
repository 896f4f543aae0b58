using Lantern;

namespace Tolvane;

/// <summary>Errors that the client and the backend name alike: their names are the texts.</summary>
public enum APIError { NO_CONNECTION = 0, CONNECTION_TIME_OUT = 1, JWT_EXPIRED = 2, ConditionalUpdateError = 3 }

/// <summary>What error texts mean, and what the player gets to see of them.</summary>
public partial class TolRestAPI
{
    /// <summary>Half a reply: the line broke off.</summary>
    private const string UnreadableReply = "Error Parsing Result";

    /// <summary>Something answers, and the backend behind it doesn't.</summary>
    private const string NobodyBehind = "Nobody behind the address";

    private static readonly string[] internetProblems =
    [
        nameof(APIError.CONNECTION_TIME_OUT), nameof(APIError.NO_CONNECTION), "No such host is known", "No route to host", "Could not resolve host",
        "No connection could be made because the target machine actively refused it.", "connection was aborted", UnreadableReply, "QUEUE_OVERLOAD", NobodyBehind,
    ];

    /// <summary>Restarts done so far without a word to the player; after a few the same error is worth a message.</summary>
    private static int autoReloadTimes;

    public static bool isJWTExpired(string? err) => Has(err, nameof(APIError.JWT_EXPIRED));

    public static bool isNoConnection(string? err) => Has(err, nameof(APIError.NO_CONNECTION)) || Has(err, "actively refused") || Has(err, "No route to host") || Has(err, "No such host is known");

    public static bool isConditionalCheckFailedException(string? err) => Has(err, "ConditionalCheckFailedException");

    public static bool isInternetProblem(string? err) => err != null && Array.Exists(internetProblems, p => err.Contains(p, StringComparison.OrdinalIgnoreCase));

    /// <summary>One record of a reply; what can't be read is an error like any other.</summary>
    internal static T? Read<T>(Dictionary<string, object?>? reply, string name, ref string? error)
    {
        if (IsValidErr(error))
            return default;
        try
        {
            return JsonUtil.Deserialize<T>(reply!, name);
        }
        catch (SerializerException e)
        {
            error = e.Message;
            return default;
        }
    }

    /// <summary>
    /// The usual answer to an error: a message with a fresh start behind it, a silent restart for the first few unknown ones, or
    /// the caller's own. False when the caller wants to deal with unknown errors itself.
    /// </summary>
    public static bool HandleTypicalErrors(string? error, bool isHandleAll = true, bool isHandleLoading = false, string suffixMsg = "", int maxAutoRetries = 3, Action<string>? customErrorCallback = null)
    {
        if (!IsValidErr(error))
            return true;
        Log.Error("[TolRestAPI] " + error);
        if (Has(error, "QUEUE_IN_LOCK_MODE"))
        {
            new SystemDialog { Title = "Error/ConnectionError", Content = WithSuffix("Error/LockedQueue", suffixMsg), Accept = "Word/Ok" }.Show();
            return true;
        }
        string? term = Has(error, "SERVER_MAINTENANCE") ? "Error/ServerMaintenance"
            : isNoConnection(error) ? "Error/NoInternet"
            : isJWTExpired(error) ? "Error/Login"
            : isConditionalCheckFailedException(error) ? "Error/ConditionalUpdateError"
            : Has(error, "BUILD_PASS_MISMATCH") ? "Build Pass Mismatch, Please Update"
            : null;
        if (term == null && !isHandleAll)
            return false;
        if (term == null && autoReloadTimes < maxAutoRetries)
        {
            autoReloadTimes++;
            MetaManager.instance?.ForceReloadGame();
        }
        else if (term == null && customErrorCallback != null)
        {
            customErrorCallback(error!);
        }
        else
        {
            ShowErrorMessageAndForceReload(isHandleLoading, WithSuffix(term ?? "Error/Login", suffixMsg));
        }
        return true;
    }

    public static void ShowErrorMessageAndForceReload(bool isHandleLoading, StringParamLoc message)
    {
        const string Token = "TOL_REST_ERR_HANDLE";
        if (isHandleLoading)
            TolSceneManager.instance?.LoadingStart(Token);
        SystemDialog.ShowAndRestart(message, beforeRestart: () =>
        {
            if (isHandleLoading && TolSceneManager.instance?.HasLock(Token) == true)
                TolSceneManager.instance.LoadingEnd(Token);
        });
    }

    private static StringParamLoc WithSuffix(string term, string suffix) => suffix == "" ? term : StringParamLoc.Literal(CommonUtil.LString(term) + suffix);

    private static bool Has(string? error, string text) => error != null && error.Contains(text, StringComparison.Ordinal);
}
