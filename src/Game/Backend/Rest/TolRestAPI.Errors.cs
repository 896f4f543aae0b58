using Lantern;

namespace Tolvane;

/// <summary>Tells which errors can be retried, and shows the others to the player.</summary>
public partial class TolRestAPI
{
    /// <summary>Error text for a server that answers, but reports that it is overloaded or that the backend behind it is missing.</summary>
    private const string BackendMissing = "Nobody behind the address";

    /// <summary>Number of silent game restarts after unknown errors. After a few, further errors are reported instead.</summary>
    private static int autoReloadTimes;

    /// <summary>Whether to retry the call, because the backend can't be reached or is overloaded.</summary>
    private static bool IsRetryable(string? error) =>
        TolRestApiUtil.isInternetProblem(error) || TolRestApiUtil.Has(error, "QUEUE_OVERLOAD") || error == BackendMissing;

    /// <summary>Whether there is no connection to the backend at all.</summary>
    private static bool IsUnreachable(string? error) =>
        TolRestApiUtil.isNoConnection(error) || TolRestApiUtil.isNoSuchHostKnown(error) || TolRestApiUtil.isNoRouteToHost(error);

    /// <summary>
    /// Deserializes the reply's field with this name. If that fails, sets <paramref name="error"/>, so that the call counts as failed.
    /// </summary>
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
    /// Handles an error. Known ones show a message, and most restart the game. Unknown ones restart it silently the first few times, then
    /// go to the caller's callback or show a message. If <paramref name="isHandleAll"/> is false, returns false for an unknown error and
    /// leaves it to the caller.
    /// </summary>
    public static bool HandleTypicalErrors(string? error, bool isHandleAll = true, bool isHandleLoading = false, string suffixMsg = "",
        int maxAutoRetries = 3, Action<string>? customErrorCallback = null)
    {
        if (!IsValidErr(error))
            return true;
        Log.Error("[TolRestAPI] " + error);
        if (TolRestApiUtil.Has(error, "QUEUE_IN_LOCK_MODE"))
        {
            new SystemDialog
            {
                Title = "Error/ConnectionError",
                Content = WithSuffix("Error/LockedQueue", suffixMsg),
                Accept = "Word/Ok"
            }.Show();
            return true;
        }
        string? term = TolRestApiUtil.Has(error, "SERVER_MAINTENANCE") ? "Error/ServerMaintenance"
            : IsUnreachable(error) ? "Error/NoInternet"
            : TolRestApiUtil.isJWTExpired(error) ? "Error/Login"
            : TolRestApiUtil.isConditionalCheckFailedException(error) ? "Error/ConditionalUpdateError"
            : TolRestApiUtil.isBuildPassMismatch(error) ? "Build Pass Mismatch, Please Update"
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

    private static StringParamLoc WithSuffix(string term, string suffix) =>
        suffix == "" ? term : StringParamLoc.Literal(CommonUtil.LString(term) + suffix);
}
